using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// What has piled up in a few hours. Subjects: "late" with cards and a full pile, without the quick collection; "quick"
/// that collection's own popup.
/// </summary>
public sealed class OfflinePage : GamePage
{
    public override string[] States => ["late", "quick"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        game.Need<TutorialManager>().TutorialSaveData.BattleStart = true;
        game.Need<SceneManager>().SceneSaveData.Chapter = 12;
        var profit = game.Need<ProfitManager>();
        profit.RefreshIncomeConfig(true);
        profit.DiamondProperty.Value = new BigNum(1840);
        profit.SetOfflineDT(false, true);
        profit.OfflineSaveData.OfflineDT = App.Current.Clock.UtcNow.AddHours(-4.3);
        if (Subject == "late")
        {
            profit.OfflineSaveData.Immediately = 1;
            profit.OfflineSaveData.OfflineDT = App.Current.Clock.UtcNow.AddHours(-60);
            game.Need<StoreManager>().GetWeekly(PrivilegeType.Week);
        }
        game.Need<OfflineExecutor>().Show();
        if (Subject == "quick")
            game.Need<OfflineImmediatelyExecutor>().Show();
    }
}
