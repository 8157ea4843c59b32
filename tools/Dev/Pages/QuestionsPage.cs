using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The questionnaire. Subjects: "" it invites, "asks" its first question, "done" it has been answered.</summary>
public sealed class QuestionsPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        game.Need<StoreManager>().StoreSaveData.HasAnswered = Subject == "done";
        game.Need<QuestionnaireExecutor>().Show();
        stage.Step(0);
        if (Subject == "asks")
            ((QuestionnairePanel)game.Need<QuestionnaireExecutor>().GetPanel()!).button.onClick.Invoke();
    }
}
