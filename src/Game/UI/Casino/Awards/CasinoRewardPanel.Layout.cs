using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

partial class CasinoRewardPanel
{
    /// <summary>Where the amount begins to rise, from the middle of the screen: above the reels.</summary>
    const float TextY = -290;

    public static Node Template()
    {
        var root = new Node { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var panel = root.Add(new CasinoRewardPanel());
        panel.bigWin = BigWin.In(root);
        panel.img = root.Cover("flying");
        panel.fountain = root.Effect(AwardEffects.Make, 0, -320);
        panel.fountain.Node.Active = false;
        panel.valueText = root.Title(0, TextY, 1000, 56);
        panel.valueText.Colour = Palette.Sun;
        return root;
    }
}
