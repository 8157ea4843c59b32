using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The main screen of a new player.</summary>
public sealed class MainPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        game.Need<TutorialManager>().TutorialSaveData.BattleStart = true;
        game.Need<ResourceExecutor>().Show();
        var scene = game.Need<SceneExecutor>();
        scene.Invoke(SceneExecutor.MSG_TopContent, []);
        scene.Invoke(SceneExecutor.MSG_RefreshBossLabel, ["1/10", null]);
    }
}
