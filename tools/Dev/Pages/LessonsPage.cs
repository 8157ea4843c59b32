using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The opening, or a lesson as a new player meets it; the subject is one of <see cref="ETutMode"/>, with a number of
/// taps to follow it, such as "RoleLevel2".
/// </summary>
public sealed class LessonsPage : GamePage
{
    const float Patience = 60;

    public override string[] States =>
    [
        "BattleStart", "BattleStart1", "BattleStart2", "RoleShow", "CasinoUnlock", "RoleLevel", "RoleLevel1",
        "RoleLevel2", "FirstSlot", "EquipLevel", "EquipLevel1", "EquipLevel2", "Recruit", "FirstBuy", "FirstBuy1",
        "DungeonTower",
    ];

    protected override bool HasLessons => true;

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        if (Subject == "")
            return;
        game.Need<OpeningAnimationExecutor>().Hide(true, true);
        var lessons = game.Need<TutorialManager>();
        var lesson = Enum.Parse<ETutMode>(Subject.TrimEnd([.. "0123456789"]));
        int taps = int.TryParse(Subject[lesson.ToString().Length..], out int number) ? number : 0;
        GoTo(lesson, lessons.TutorialSaveData, game.Need<SceneManager>());
        if (lesson == ETutMode.EquipLevel)
        {
            game.Need<FortManager>().AddFortLevel(1);
            game.Need<ProfitManager>().StoneProperty.Value = new(20);
        }
        if (lesson != ETutMode.BattleStart)
        {
            game.Need<ResourceExecutor>().Show();
            game.Need<SceneExecutor>().Invoke(SceneExecutor.MSG_TopContent, []);
        }
        for (float time = 0; lessons.CurrentTutMode != lesson && time < Patience; time += 0.1f)
        {
            stage.Play(0.1f);
            if (lessons.CurrentTutMode is { } other && other != lesson)
                lessons.CloseTutorial(other);
        }
        for (int i = 0; i < taps; i++)
        {
            stage.Play(2);
            var panel = (TutorialPanel)game.Need<TutorialExecutor>().GetPanel()!;
            if (panel.IsInFront)
                stage.Click(panel.Target ?? panel.panelBtn.Node);
            else
                game.Need<RewardExecutor>().Hide(false, true);
        }
    }

    static void GoTo(ETutMode lesson, TutorialSaveData had, SceneManager battle)
    {
        int stage = lesson switch
        {
            ETutMode.BattleStart => 0,
            ETutMode.RoleShow => 2,
            ETutMode.CasinoUnlock => 3,
            ETutMode.RoleLevel => 5,
            ETutMode.FirstSlot => 8,
            ETutMode.EquipLevel => 10,
            ETutMode.Recruit => 12,
            ETutMode.DungeonTower => 111,
            _ => 29,
        };
        had.BattleStart = stage > 0;
        had.RoleShow = stage > 2;
        had.CasinoUnlock = stage > 3;
        had.RoleLevel = stage > 5;
        had.KeyBox = stage > 8;
        had.EquipLevel = stage > 10;
        had.Recruit = stage > 12;
        if (stage == 0)
            return;
        battle.BringTurrets();
        battle.IngameCMDChangeLevel(stage + 1);
    }
}
