using GameMain;

namespace Game.Tests.Boot;

public sealed class LoadingPanelTests
{
    /// <summary>Every phase of loading begins at nothing, and some wait for long.</summary>
    [Fact]
    public void The_bar_goes_on_all_the_time()
    {
        using var run = new GameRun();
        LoadingPanel? panel = null;
        run.PlayUntil(() => (panel = run.Stage.Canvas(4).All<LoadingPanel>().FirstOrDefault()) != null);
        float before = -1;
        while (true)
        {
            run.Stage.Step(1 / 60f);
            if (panel!.Node.IsGone)
                break;
            Assert.True(panel.filling.Fill > before, $"it stood still at {before}");
            before = panel.filling.Fill;
        }
        Assert.InRange(before, 0.95f, 1);
    }
}
