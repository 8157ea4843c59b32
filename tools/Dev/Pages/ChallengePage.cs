using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The offer to fight a lost stage again.</summary>
public sealed class ChallengePage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage) => game.Need<ChallengeExecutor>().Show();
}
