using Art;
using Host;

namespace Dev.Pages;

/// <summary>Banners over the battle: the boss warning, victories, the sign of speed.</summary>
public sealed class BannersPage : Page
{
    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        meadow.At(BossWarning.Make(), "animation", 1, 0, 780);
        meadow.At(BossWarning.Make(), "animation", 0.18f, 0, 560);
        meadow.At(VictoryBanner.Make(), "general", 0.6f, 0, 220);
        meadow.At(VictoryBanner.Make(), "boss", 0.7f, 0, -240);
        meadow.At(VictoryBanner.Make(), "boss", 0.2f, 0, -640);
        meadow.Strip(SpeedSign.Make(), "animation", 6, -400, -880, 150, 1);
        meadow.Make();
    }
}
