using Art;
using Host;

namespace Marrowfel.UI;

partial class PowerBoostPanel
{
    /// <summary>In the sky, above the heads of those who fight, and below the guide while it speaks.</summary>
    const float Sky = 490;
    const float BelowGuide = 340;

    public static Node Template()
    {
        var root = Kit.Screen<PowerBoostPanel>(out var panel);
        var ground = root.Card(0, Sky, 640, 104);
        ground.Colour = Palette.Deep;           // damage numbers behind it would seem to belong to its own
        var notice = panel.notice = ground.Node;
        notice.Icon("power", -264, 4, 116);
        var total = notice.Title(-106, 2, 220, 46, side: Side.Start);
        total.Colour = Palette.Sun;
        panel.valueText = total.Node.Add(new RollingNumber { Text = total, Length = 0.8f });
        notice.Icon("up", 74, 2, 54);
        panel.arrows = notice.Effect(SignEffects.MakePower, 74, 0, 0.9f);
        panel.addvalueText = notice.Title(224, 2, 170, 32, side: Side.Start);
        panel.addvalueText.Colour = new(0x8B, 0xEA, 0x6C);
        return root;
    }
}
