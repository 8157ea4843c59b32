/*
 * Builds the node tree of the settings window and stores its parts in the fields that the other
 * half of the class works with. Template is registered with UIs as a factory, so each showing gets
 * a fresh tree; texts and switch states are filled in later by UpdatePanel.
 */
using Host;
namespace Preview;

partial class SettingPanel
{
    public static SettingPanel Template()
    {
        var p = new Node().Add(new SettingPanel());
        var w = Kit.Window(p.Node, 820, 960, out p.titleText, out p.closeBtn, out p.bgClose);
        (p.bgmBtn, p.shakeBtn, p.fxBtn) = (Switch(0, "note"), Switch(1, "phone"), Switch(2, "speaker"));
        p.lanBtn = w.Button("button/blue", 0, 20, 640, 108, out p.lanText);
        p.rateBtn = w.Button("button/orange", -165, -120, 310, 100, out p.rateText); p.reportBtn = w.Button("button/green", 165, -120, 310, 100, out p.reportText);
        p.privacyBtn = w.Button("button/violet", -165, -250, 310, 84, out p.privacyText); p.tosBtn = w.Button("button/violet", 165, -250, 310, 84, out p.tosText);
        w.Text(0, -372, 600, 22, Side.Middle).Text = "Version 0.1";
        return p;

        IButton Switch(int i, string icon)
        {
            float x = (i - 1) * 225;
            w.Picture("well", x, 255, 205, 260); w.Picture(icon, x, 310, 120, 120);
            var b = w.Button("switch/off", x, 190, 160, 74); b.isChangeScale = false;
            // The off picture is the button itself; Refresh shows or hides the on picture above it
            // and moves the knob. The index must match the one Start passes to Refresh.
            p.toggleSps[i] = b.Node.Picture("switch/on", 0, 0, 160, 74); p.toggleSwtichs[i] = b.Node.Picture("switch/knob", 0, 3, 80, 80).Node;
            return b;
        }
    }
}
