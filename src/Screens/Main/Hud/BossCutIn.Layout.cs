using Art;
using Host;

namespace Marrowfel.UI;

partial class BossCutIn
{
    /// <summary>Counted from the screen's lower edge: the boss stands on the road in every window.</summary>
    public static BossCutIn In(Node parent)
    {
        const float Tallest = 2400;
        var place = parent.Box(0, SceneryView.Board, Stage.ReferenceWidth, 0, "boss");
        place.Active = false;
        place.Fade(Palette.Night.WithAlpha(220), true, 0, Tallest / 2, Stage.ReferenceWidth, Tallest);
        var boss = place.Box(0, 100, 0, 0, "figure").Add(new Puppet { Scale = new(1.2f) });
        var banner = place.Banner(BossWarning.Make, 0, 774);
        return place.Add(new BossCutIn { Boss = boss, Banner = banner });
    }
}
