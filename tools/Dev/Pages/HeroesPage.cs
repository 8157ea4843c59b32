using Art;
using Host;

namespace Dev.Pages;

/// <summary>All heroes at the size that they have in a battle on a small window.</summary>
public sealed class HeroesPage : Page
{
    const int Columns = 7;
    const float Scale = 0.62f;

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage, Meadow.Road);
        for (int i = 0; i < Heroes.All.Count; i++)
        {
            float x = (i % Columns - (Columns - 1) / 2f) * 152 - 12;
            float y = 750 - i / Columns * 232;
            meadow.Put(Heroes.Make(Heroes.All[i]), x, y, Scale);
        }
        meadow.Make();
    }
}
