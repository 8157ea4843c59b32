using System.Globalization;
using Brast;
using Host;
using Marrowfel;

namespace Dev.Pages;

/// <summary>
/// The battle of a new player; with a number as its subject that stage, from 1, with a team that is up to it.
/// </summary>
public sealed class BattlePage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        if (!int.TryParse(Subject, CultureInfo.InvariantCulture, out int level))
            return;
        var team = new Contenders(game);
        game.Need<SceneManager>().IngameCMDChangeLevel(level);
        team.KeepUp();
    }
}
