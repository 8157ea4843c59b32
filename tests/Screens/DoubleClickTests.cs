using Host;
using Marrowfel.UI;

namespace Screens.Tests;

/// <summary>A window takes a moment to close, and its buttons are still seen meanwhile.</summary>
public sealed class DoubleClickTests : PlayedGame
{
    [Fact]
    public void A_question_is_answered_once()
    {
        int answers = 0;
        Get<SellConfirmExecutor>().Ask(() => "Sure?", () => answers++);
        Play(0.5f);
        var question = (SellConfirmPanel)Get<SellConfirmExecutor>().GetPanel()!;
        Run.Stage.Click(question.okBtn.Node);
        Run.Stage.Click(question.okBtn.Node);
        Assert.Equal(1, answers);
    }
}
