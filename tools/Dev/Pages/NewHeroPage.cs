using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// A hero joins the player; the subject is the hero's number. "invited": the team would gain by him, "guest": he came
/// by himself.
/// </summary>
public sealed class NewHeroPage : GamePage
{
    public override string[] States => ["invited", "guest"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        string id = int.TryParse(Subject, out _) ? Subject : "6600004";
        if (Subject is "invited" or "guest")
            game.Need<SceneManager>().SceneSaveData.RoleUnlock.Add(id);
        game.Need<GainRoleExecutor>().Show(id, Subject == "guest");
        if (Subject is "invited" or "guest")
            stage.Play(2);          // until the power has counted
    }
}
