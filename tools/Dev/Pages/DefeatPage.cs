using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>After a lost fight.</summary>
public sealed class DefeatPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage) => game.Need<LoseExecutor>().Show();
}
