using Art;
using Host;

namespace Marrowfel.UI;

partial class ProfitAdPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<ProfitAdPanel>(out var panel);
        var window = root.Window(920, 960, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        panel.AddView(window.BrightPane(200, 848, 420));
        panel.hitText = window.Text(0, -58, 820, 25, side: Side.Middle);
        panel.freeBtn = window.Button(ButtonColour.Green, 0, -196, 480, 148, out panel.freeBtnValueText, "video", 46);
        panel.freeIcon = panel.freeBtn.Node.Need<ButtonFace>().Lines[0].Icon!;
        panel.twoBtnRect = window.Box(0, -196, 0, 0, "paid");
        panel.onceBtn = panel.twoBtnRect.PriceButton(
            ButtonColour.Green, -220, 0, 404, 148,
            out panel.onceBtnOkText, out panel.onceBtnValueText, out _, "diamond", 40);
        panel.tenBtn = panel.twoBtnRect.PriceButton(
            ButtonColour.Blue, 220, 0, 404, 148,
            out panel.tenBtnOkText, out panel.tenBtnValueText, out _, "diamond", 40);
        panel.numberText = window.Heading(0, -322, 800, 28, side: Side.Middle);
        panel.guideText = window.Text(0, -372, 800, 22, side: Side.Middle);
        return root;
    }

    void AddView(Node view)
    {
        view.Icon("diamond heap", -290, 30, 210);
        furnace = view.Effect(MintEffects.Make, 0, 62);
        view.Icon("purse", 290, 30, 230);
        valueText = view.Title(0, -134, 700, 74);
        valueText.Colour = Palette.Sun;
        coins = valueText.Node.Add(new RollingNumber { Text = valueText, Length = CountTime });
        luckText = view.Discount(240, -108);
    }
}
