using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The turret's page. Subjects: "poor" nothing can be paid, "break" a limit is due, "top" nothing is left to raise,
/// "new" a turret that nobody has looked at, "rise" it has just risen, "kinds" the turrets, "card" and "month"
/// those that the player lacks, before and after cards can be bought, "used" the one that fires.
/// </summary>
public sealed class TurretPage : GamePage
{
    public override string[] States => ["poor", "break", "top", "rise", "new", "kinds", "card", "month", "used"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, Subject);
        var turret = game.Need<FortManager>();
        if (Subject is not ("break" or "top"))
            turret.fortSaveData.breakThroughs[50] = true;
        if (Subject is "new" or "kinds" or "card")
            turret.UnLockFort(102);
        if (Subject == "card")
            game.Need<SceneManager>().Level.Value = game.Need<AssetsManager>().OpeningOf(Feature.Rewards) - 1;
        if (Subject == "break")
            game.Need<ProfitManager>().DustProperty.Value = new(turret.GetPath().Dust);
        game.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenRole, []);
        game.Need<UserDetailExecutor>().Show();
        for (int i = 0; i < 30; i++)
            stage.Step(1 / 60f);
        var panel = (UserDetailPanel)game.Need<UserDetailExecutor>().GetPanel()!;
        if (Subject == "rise")
            panel.UpBtn.Button.onClick.Invoke();
        if (Subject is not ("kinds" or "card" or "month" or "used"))
            return;
        panel.changeBtn.onClick.Invoke();
        stage.Step(0);
        var kinds = (BatterySelectionPanel)game.Need<BatterySelectionExecutor>().GetPanel()!;
        if (Subject != "used")
            kinds.pageList.Node.All<TurretCell>()[Subject == "card" ? 2 : 1].Button.onClick.Invoke();
    }
}
