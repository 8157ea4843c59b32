using Art;
using Host;

namespace Dev.Pages;

/// <summary>
/// Heroes against monsters in the sizes of the battle: do they belong together, and is each one clear?
/// </summary>
public sealed class SkirmishPage : Page
{
    const float Size = 0.86f;

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        for (int round = 0; round < 4; round++)
        {
            float y = 560 - round * 440;
            meadow.Put(Turrets.Make(), -450, y + 40, Size).Skin = Turrets.All[round % 3].Skin;
            meadow.Put(Drone.Make(), -330, y + 230, Size * 0.8f);
            for (int i = 0; i < 3; i++)
                meadow.Put(Heroes.Make(Heroes.All[round * 3 + i]), -270 + i * 110, y + i % 2 * 60 - 40, Size);
            if (round == 3)
            {
                meadow.Put(Bosses.Make(Bosses.All[0]), 300, y - 40, Size);
                continue;
            }
            for (int i = 0; i < 5; i++)
            {
                var monster = Monsters.Make(Monsters.All[round * 20 + i * 4 + round]);
                meadow.Put(monster, 120 + i * 88, y + i % 2 * 110 - 50, Size * 0.92f);
            }
        }
        meadow.Make();
    }
}
