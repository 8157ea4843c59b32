using Host;

namespace Dev.Pages;

/// <summary>The first seconds of a start.</summary>
public sealed class LoadingPage : Page
{
    public override void Build(Stage stage) => GamePage.StartGame();
}
