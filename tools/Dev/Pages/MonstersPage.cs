using Art;
using Host;

namespace Dev.Pages;

/// <summary>All monsters, a family a row and a half, idle.</summary>
public sealed class MonstersPage : Page
{
    const int Columns = 6;

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        for (int i = 0; i < Monsters.All.Length; i++)
        {
            float x = (i % Columns - (Columns - 1) / 2f) * 178;
            float y = 780 - i / Columns * 188;
            meadow.Put(Monsters.Make(Monsters.All[i]), x, y, 0.7f);
        }
        meadow.Make();
    }
}
