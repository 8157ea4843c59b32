using Brast.UI;
using Host;

namespace Dev.Pages;

/// <summary>
/// The first seconds of a start. The subject is the scene in which the player goes on, with "won" when all places are won,
/// or an error with which it ends.
/// </summary>
public sealed class LoadingPage : Page
{
    public override void Build(Stage stage)
    {
        GamePage.StartGame();
        if (Subject == "")
            return;
        string place = Subject.Replace(" won", "");
        if (Art.Scene.All.Any(scene => scene.Name == place))
        {
            App.Current.Preferences.Set(Marrowfel.SceneManager.LastPlace, place);
            if (place != Subject)
                App.Current.Preferences.Set(Marrowfel.SceneManager.WonWorld, place);
            return;
        }
        stage.Play(0.5f);
        foreach (var panel in stage.Root.All<LoadingPanel>())
            panel.Invoke(LoadingExecutor.MSG_ShowError, [Subject]);
    }
}
