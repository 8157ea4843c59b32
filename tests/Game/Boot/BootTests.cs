using Brast;
using Brast.UI;
using Host;
using Marrowfel.UI;

namespace Game.Tests.Boot;

public sealed class BootTests
{
    [Fact]
    public void The_game_loads_and_opens_its_main_screen()
    {
        using var run = new GameRun();
        var scope = run.Load();
        run.Stage.Play(1);
        Assert.Empty(run.Errors);
        UIExecutor[] screen = [scope.Need<CasinoExecutor>(), scope.Need<SceneExecutor>(), scope.Need<GuideExecutor>()];
        Assert.All(screen, part => Assert.True(part.GetPanel()!.Node.Shown));
        Assert.DoesNotContain(run.Stage.Canvas(4).Children.ToArray(), panel => panel.Name == "LoadingPanel");
    }
}
