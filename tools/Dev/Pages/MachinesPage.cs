using Art;
using Host;

namespace Dev.Pages;

/// <summary>Turrets, the drone, treasure chests and the dummy, each with its clips.</summary>
public sealed class MachinesPage : Page
{
    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        var turret = Turrets.Make();
        for (int i = 0; i < Turrets.All.Length; i++)
        {
            for (int step = 1; step <= 3; step++)
                meadow.Put(turret, -340 + i * 250, 930 - step * 100, 0.45f).Skin =
                    Figure.SkinAt(Turrets.All[i].Skin, step);
            string clip = i == 0 ? Turrets.Raised : "attack";
            meadow.Strip(turret, clip, 6, -420, 500 - i * 150, 160, 0.6f, Turrets.All[i].Skin);
        }
        var drone = Drone.Make();
        for (int step = 1; step <= 4; step++)
            meadow.Put(drone, 390, 960 - step * 110, 0.7f).Skin = Figure.SkinAt(Drone.Plain, step);
        meadow.Strip(Drone.Make(), "attack", 6, -420, 60, 160, 0.6f);
        for (int i = 0; i < Chests.All.Length; i++)
        {
            var chest = Chests.Make(Chests.All[i]);
            float y = -200 - i * 270;
            meadow.Put(chest, -410, y);
            meadow.Strip(chest, "attack", 5, -240, y + 80, 130, 0.55f);
            meadow.Strip(chest, "die", 6, -240, y - 40, 140, 0.55f);
        }
        var dummy = Dummy.Make();
        meadow.Put(dummy, -400, -800);
        meadow.Strip(dummy, "hit", 6, -200, -800, 130, 0.6f);
        meadow.Make();
    }
}
