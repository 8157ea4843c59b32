using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The choice of a language.</summary>
public sealed class LanguagesPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage) => game.Need<LanguageExecutor>().Show();
}
