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
        (int stage, had.RoleShow, had.CasinoUnlock, had.RoleLevel, had.KeyBox, had.EquipLevel, had.Recruit) = lesson switch
        {
            ETutMode.BattleStart => (0, false, false, false, false, false, false),
            ETutMode.RoleShow => (2, false, false, false, false, false, false),
            ETutMode.CasinoUnlock => (3, true, false, false, false, false, false),
            ETutMode.RoleLevel => (5, true, true, false, false, false, false),
            ETutMode.FirstSlot => (8, true, true, true, false, false, false),
            ETutMode.EquipLevel => (10, true, true, true, true, false, false),
            ETutMode.Recruit => (12, true, true, true, true, true, false),
            _ => (29, true, true, true, true, true, true),
        };
        had.BattleStart = stage > 0;
        if (stage == 0)
            return;
        battle.BringTurrets();
        battle.IngameCMDChangeLevel(stage + 1);
    }
}
