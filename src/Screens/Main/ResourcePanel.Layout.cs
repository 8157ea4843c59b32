using Art;
using Host;

namespace Marrowfel.UI;

partial class ResourcePanel
{
    const float Line = -7;

    /// <summary>The three that take turns share a place.</summary>
    const float ThirdX = 234;

    public static Node Template()
    {
        var root = Kit.Screen<ResourcePanel>(out var panel);
        root.Fade(Palette.Night.WithAlpha(150), false, 0, -80, Stage.ReferenceWidth, 160).From(0.5f, 1);
        var bar = panel.topRect = root.Box(0, TopY, Stage.ReferenceWidth, 0, "bar").From(0.5f, 1);

        panel.coinAddBtn = bar.Counter("coin", -358, Line, 268, out panel.coinText, out var coin);
        panel.diamondAddBtn = bar.Counter("diamond", -54, Line, 236, out panel.diamondText, out var diamond);
        panel.stoneAddBtn = bar.Counter("stone", ThirdX, Line, 236, out panel.stoneText, out _);
        panel.dustAddBtn = bar.Counter("dust", ThirdX, Line, 236, out panel.dustText, out var dust);
        panel.keyAddBtn = bar.Counter("key", ThirdX, Line, 236, out panel.keyText, out _);
        panel.profitLogos = [coin.Node, diamond.Node, dust.Node];

        panel.coinGain = bar.GainBadge(-362, Line - 45);
        panel.diamondGain = bar.GainBadge(-54, Line - 45);
        panel.settingBtn = bar.IconButton(ButtonColour.Violet, "settings", 460, Line, 84);
        return root;
    }
}
