using Art;
using Host;

namespace Dev.Pages;

/// <summary>The first twelve heroes, large.</summary>
public sealed class LargeHeroesPage : Page
{
    const int Columns = 3;

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage, Meadow.Road);
        for (int i = 0; i < 12; i++)
        {
            float x = (i % Columns - (Columns - 1) / 2f) * 350 - 20;
            float y = 520 - i / Columns * 470;
            meadow.Put(Heroes.Make(Heroes.All[i]), x, y, 1.5f);
        }
        meadow.Make();
    }
}
