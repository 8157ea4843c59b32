using System.Globalization;
using Brast;
using Host;
using Marrowfel;

namespace Dev.Pages;

/// <summary>The battle of a new player; with a number as its subject it begins at that stage, from 1.</summary>
public sealed class BattlePage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        var scene = game.Need<SceneManager>();
        if (int.TryParse(Subject, CultureInfo.InvariantCulture, out int level))
            scene.IngameCMDChangeLevel(level);
    }
}
