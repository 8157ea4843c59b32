using Art;
using Host;

namespace Dev.Pages;

/// <summary>The bosses, with a common monster beside them for scale.</summary>
public sealed class BossesPage : Page
{
    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        for (int i = 0; i < Bosses.All.Length; i++)
        {
            float y = i < 2 ? 420 : -60;
            meadow.Put(Bosses.Make(Bosses.All[i]), i % 2 == 0 ? -260 : 270, y, 0.86f);
        }
        meadow.Put(Monsters.Make(Monsters.All[0]), 0, -60, 0.8f);
        var strips = new[] { ("attack", 0, -330), ("slam", 1, -560), ("die", 1, -790) };
        foreach (var (clip, boss, y) in strips)
            meadow.Strip(Bosses.Make(Bosses.All[boss]), clip, 7, -450, y, 150, 0.36f);
        meadow.Make();
    }
}
