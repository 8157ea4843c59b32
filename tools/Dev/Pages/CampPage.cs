using Brast;
using Host;
using Marrowfel;

namespace Dev.Pages;

/// <summary>The team practises at the camp after a defeat.</summary>
public sealed class CampPage : GamePage
{
    const int Stage = 27;

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        var scene = game.Need<SceneManager>();
        var team = new Contenders(game);
        scene.SceneSaveData.reopen = true;
        scene.IngameCMDChangeLevel(Stage);
        team.KeepUp();
    }
}
