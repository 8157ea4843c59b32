using Art;
using Host;

namespace Marrowfel.UI;

partial class FeatureButtons
{
    /// <summary>Gifts and offers on the left, progress on the right; both grow downwards from y.</summary>
    public static FeatureButtons In(Node parent, float y)
    {
        var sides = parent.Box(0, y, Stage.ReferenceWidth, 0, "features");
        var left = sides.SideColumn(-462, 0);
        var right = sides.SideColumn(462, 0);
        var loot = right.SideButton("offline");
        var moon = loot.Symbol.Add<Breathing>();
        moon.Enabled = false;
        var tasks = right.SideButton("tasks");
        var battery = right.SideButton("battery");
        var boosts = right.SideButton("boosts");
        var light = boosts.Symbol.Parent!.Shine(0, 10, 150, Palette.Gold.WithAlpha(200));
        light.MoveToPlace(0);
        return sides.Add(new FeatureButtons
        {
            Rewards = left.SideButton("welfare"),
            Recruiting = left.SideButton("recruit"),
            Store = left.SideButton("store"),
            Starter = left.SideButton("gift"),
            Tasks = tasks,
            IdleLoot = loot,
            LootFill = loot.Node.Bar(0, -16, 84, 12, "yellow"),
            LootMoon = moon,
            Battery = battery,
            Boosts = boosts,
            BoostLight = light,
        });
    }
}
