using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The questionnaire. Subjects: "" it invites, "asks" its first question, "more" the next one, "done" it has been
/// answered.
/// </summary>
public sealed class QuestionsPage : GamePage
{
    public override string[] States => ["asks", "more", "done"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        game.Need<StoreManager>().StoreSaveData.HasAnswered = Subject == "done";
        game.Need<QuestionnaireExecutor>().Show();
        stage.Step(0);
        var panel = (QuestionnairePanel)game.Need<QuestionnaireExecutor>().GetPanel()!;
        if (Subject is "asks" or "more")
            panel.button.onClick.Invoke();
        if (Subject == "more")
            panel.answerButtons[1].onClick.Invoke();
    }
}
