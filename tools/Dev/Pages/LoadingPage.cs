using Brast.UI;
using Host;

namespace Dev.Pages;

/// <summary>The first seconds of a start; with a subject, one that ends with this error.</summary>
public sealed class LoadingPage : Page
{
    public override void Build(Stage stage)
    {
        GamePage.StartGame();
        if (Subject == "")
            return;
        stage.Play(0.5f);
        foreach (var panel in stage.Root.All<LoadingPanel>())
            panel.Invoke(LoadingExecutor.MSG_ShowError, [Subject]);
    }
}
