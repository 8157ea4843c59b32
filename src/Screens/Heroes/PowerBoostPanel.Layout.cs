using Art;
using Host;

namespace Marrowfel.UI;

partial class PowerBoostPanel
{
    /// <summary>In the sky, above the heads of those who fight.</summary>
    const float Place = 490;

    public static Node Template()
    {
        var root = Kit.Screen<PowerBoostPanel>(out var panel);
        var notice = panel.notice = root.Glass(0, Place, 470, 104).Node;
        notice.Icon("power", -180, 4, 116);
        var total = notice.Title(-46, 2, 170, 46, side: Side.Start);
        total.Colour = Palette.Sun;
        panel.valueText = total.Node.Add(new RollingNumber { Text = total, Length = 0.8f });
        notice.Icon("up", 80, 2, 54);
        panel.addvalueText = notice.Title(160, 2, 116, 32, side: Side.Start);
        panel.addvalueText.Colour = new(0x8B, 0xEA, 0x6C);
        return root;
    }
}
