/*
 * Checks that a graph carries items from a source through a step to the end, in whichever order
 * the nodes were added.
 */
using Orvane_Tools.Pipeline;

namespace Library.Tests.Pipeline;

public sealed class PipelineGraphTests
{
    sealed class Source(int count) : PipelineStart<int>
    {
        int left = count;

        protected override bool HasItems() => left > 0;

        /// <summary>
        /// Hands out the count downwards, so 3 gives 3, 2, 1 and doubled 6, 4, 2.
        /// </summary>
        protected override int GetNextItem() => left--;
    }

    sealed class Doubler : PipelineItemFactory<int, int>
    {
        protected override int GetItem(int item) => 2 * item;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Moves_everything_to_the_end_whatever_the_order_of_steps(bool sourceFirst)
    {
        var source = new Source(3);
        var doubler = new Doubler();
        var end = new PipelineEnd<int>();
        source.AddFollowupStep(doubler);
        // Linking the same step twice must not deliver items twice.
        source.AddFollowupStep(doubler);
        doubler.AddFollowupStep(end);
        var graph = new PipelineGraph();
        foreach (var node in sourceFirst ? new IPipelineNode[] { source, doubler } : [doubler, source])
            graph.AddNode(node);

        // True means that work is left: a budget of zero moves nothing, an ample one finishes.
        Assert.True(graph.DoWork(0));
        Assert.Empty(end.Collected);
        Assert.False(graph.DoWork(10_000));
        Assert.Equal([6, 4, 2], end.Collected);
    }
}
