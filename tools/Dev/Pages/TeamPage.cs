using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>Who fights, and where. Subject: "new" for a player with one hero.</summary>
public sealed class TeamPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        Growth.Give(game, Subject);
        game.Need<ArrangingExecutor>().Show();
    }
}
