using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>A stage with a badge has been won.</summary>
public sealed class ClearedPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        var chapter = game.Need<AssetsManager>().LevelConfigs.Find(row => row.StageIcon != "")!;
        game.Need<PassExecutor>().Show(new PassAward(chapter).Promise(game));
    }
}
