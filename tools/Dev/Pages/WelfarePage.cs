using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The welfare hub. Subjects: "" the first week, "signed" its fourth day is claimed, "last" its last day waits, "month"
/// the thirty days.
/// </summary>
public sealed class WelfarePage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        Growth.Give(game, "");
        var balances = game.Need<ProfitManager>();
        balances.ProfitSaveData.SignInDay = Subject switch
        {
            "last" => 6,
            "month" => 16,
            _ => 3,
        };
        if (Subject == "signed")
            balances.ProfitSaveData.SignInDT = DateTime.Today;
        game.Need<AwardesExecutor>().Show(AwardesPanelType.signin);
    }
}
