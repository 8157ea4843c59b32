using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>All places have been won.</summary>
public sealed class WorldPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage) => game.Need<RoundWorldExecutor>().Show();
}
