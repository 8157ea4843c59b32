using Art;
using Host;

namespace Marrowfel.UI;

partial class BossCutIn
{
    /// <summary>Counted from the upper edge of the battle.</summary>
    public static BossCutIn In(Node parent)
    {
        const float Battle = 1110;
        var place = parent.Box(0, 0, Stage.ReferenceWidth, 0, "boss");
        place.Active = false;
        place.Fade(Palette.Night.WithAlpha(220), true, 0, -Battle / 2, Stage.ReferenceWidth, Battle);
        var boss = place.Box(0, 100 - Battle, 0, 0, "figure").Add(new Puppet { Scale = new(1.2f) });
        var banner = place.Banner(BossWarning.Make, 0, -420);
        return place.Add(new BossCutIn { Boss = boss, Banner = banner });
    }
}
