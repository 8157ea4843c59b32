using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>A question, and a notice over it.</summary>
public sealed class NoticePage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        game.Need<SellConfirmExecutor>().Ask(
            static () => "Do you really want to leave this dungeon? Your energy is lost.", static () => { });
        stage.Play(1);
        game.Need<TipsExecutor>().Show(
            "Not enough diamonds for this. Win some at the machine or open a few boxes!", 3f);
    }
}
