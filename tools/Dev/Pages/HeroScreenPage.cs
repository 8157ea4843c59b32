using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The heroes' screen. Subjects: "poor" nothing can be paid, "break" limits wait to be broken, "top" nothing is left to
/// raise, "new" the first hero alone, "limit" the popup that breaks a hero's limit, "turret" the same for the turret,
/// "rise" a hero has just risen, "mixed" a guest, an empty seat and a hero whom the turret holds back, "early" before
/// most has opened.
/// </summary>
public sealed class HeroScreenPage : GamePage
{
    public override string[] States => ["poor", "break", "top", "new", "limit", "turret", "rise", "mixed", "early"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, Subject switch { "early" => "new", "limit" => "break", _ => Subject });
        if (Subject == "mixed")
            Mix(game);
        else if (Subject == "early")
            GoBack(game);
        game.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenRole, []);
        var breaks = game.Need<LimitBreakExecutor>();
        if (Subject == "limit")
            breaks.Show(false, GrownPlayer.Team[2]);
        else if (Subject == "turret")
            breaks.Show(true, game.Need<FortManager>().fortSaveData.fortID);
        else if (Subject == "rise")
            Rise(game, stage);
    }

    /// <summary>To a stage before recruiting.</summary>
    static void GoBack(ILifeScope game)
    {
        var battle = game.Need<SceneManager>();
        battle.SceneSaveData.Chapter = 2;
        battle.Level.Value = battle.zhaomu - 1;
        game.Need<TutorialManager>().TutorialSaveData.Recruit = false;
    }

    static void Mix(ILifeScope game)
    {
        var heroes = game.Need<RoleDataManager>();
        var turret = game.Need<FortManager>();
        heroes.GetRoleData(GrownPlayer.Team[0]).Level = turret.fortSaveData.fortForLevel;
        heroes.GetRoleData(GrownPlayer.Team[0]).fragment = 90;
        heroes.RemoveRoleFormation(GrownPlayer.Team[1]);
        game.Need<SceneManager>().SceneSaveData.RoleUnlock.Remove(GrownPlayer.Team[2]);
        turret.UnLockFort(102);
        game.Need<ProfitManager>().CoinProperty.Value = new(200_000);       // for some of the levels
        game.Need<GuideExecutor>().MarkNewHero(true);
    }

    static void Rise(ILifeScope game, Stage stage)
    {
        stage.Step(0);
        var panel = (RolePanel)game.Need<RoleExecutor>().GetPanel()!;
        panel.SubRolePanle.Items[1].LevelUp.Button.onClick.Invoke();
    }
}
