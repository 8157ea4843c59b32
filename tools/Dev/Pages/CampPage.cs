using Brast;
using Host;
using Marrowfel;

namespace Dev.Pages;

/// <summary>The team practises at the camp after a defeat. Subject "boss": for the chapter's last fight.</summary>
public sealed class CampPage : GamePage
{
    const int Stage = 27;
    const int LastStage = 30;

    public override string[] States => ["boss"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        var scene = game.Need<SceneManager>();
        var team = new Contenders(game);
        scene.SceneSaveData.reopen = true;
        scene.IngameCMDChangeLevel(Subject == "boss" ? LastStage : Stage);
        team.KeepUp();
        if (Subject == "boss")
            stage.Play(5);
    }
}
