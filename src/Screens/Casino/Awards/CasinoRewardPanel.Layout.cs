using Art;
using Host;

namespace Marrowfel.UI;

partial class CasinoRewardPanel
{
    // From the lower edge of the screen: the upper edge of the reels, and where the amount begins to rise. It stays
    // over the reels, where it covers neither the team nor the energy.
    const float FountainY = 640;
    const float TextY = 540;

    /// <summary>Several amounts leave room for the sign of a tenfold spin, at the right end of the reels.</summary>
    const float SeveralX = -64;
    const float SeveralWidth = 880;

    public static Node Template()
    {
        var root = Kit.Screen<CasinoRewardPanel>(out var panel);
        panel.bigWin = BigWin.In(root);
        panel.img = root.Cover("flying");
        panel.fountain = root.Effect(AwardEffects.Make, 0, FountainY).From(0.5f, 0);
        panel.fountain.Node.Active = false;
        panel.sum = root.Glass(0, TextY, SeveralWidth, 92).From(0.5f, 0);
        panel.sum.Node.Active = false;
        panel.valueText = panel.sum.Node.Title(0, 0, SeveralWidth - 40, 56);
        panel.valueText.Least = 0.6f;           // a tenfold spin may bring six kinds
        panel.valueText.Colour = Palette.Sun;
        panel.sum.Node.Add(new FitWidth { Text = panel.valueText, Most = SeveralWidth, Margin = 48 });
        return root;
    }
}
