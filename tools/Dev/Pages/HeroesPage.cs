using Art;
using Host;

namespace Dev.Pages;

/// <summary>All heroes at the size that they have in a battle.</summary>
public sealed class HeroesPage : Page
{
    const int Columns = 4;

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        for (int i = 0; i < Heroes.All.Count; i++)
        {
            float x = (i % Columns - (Columns - 1) / 2f) * 260;
            float y = 500 - i / Columns * 330;
            meadow.Put(Heroes.Make(Heroes.All[i]), x, y);
        }
        meadow.Make();
    }
}
