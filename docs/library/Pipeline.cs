using Host;
using Orvane_Tools.Core;
using Orvane_Tools.Pipeline;
using Orvane_Tools.Pipeline.Specialized;

namespace Library.Examples;

/// <summary>A long job, done for a few milliseconds a frame.</summary>
public sealed class Pipeline
{
    sealed class Numbers(int last) : PipelineStart<int>
    {
        int next = 1;

        protected override bool HasItems() => next <= last;

        protected override int GetNextItem() => next++;
    }

    sealed class OnlyEven : PipelineFilter<int>
    {
        protected override bool Test(int item) => item % 2 == 0;
    }

    [Fact]
    public void Steps_pass_items_on_until_nothing_is_left()
    {
        var numbers = new Numbers(last: 6);
        var onlyEven = new OnlyEven();
        var found = new PipelineEnd<int>();
        numbers.AddFollowupStep(onlyEven);
        onlyEven.AddFollowupStep(found);

        var job = new PipelineGraph();
        job.AddNode(numbers);
        job.AddNode(onlyEven);
        job.Initialize();
        while (job.DoWork(maxMilliseconds: 5))
        {
            // Here the next frame would come.
        }

        Assert.Equal([2, 4, 6], found.Collected);
    }

    [Fact]
    public void Everything_with_a_body_gets_a_collider()
    {
        var stage = new Stage();
        var sail = stage.Field.Child("sail");
        var cloth = new Polygon([new(0, 0, 0), new(1, 0, 0), new(1, 1, 0), new(0, 1, 0)]);
        sail.Add(new HostMeshFilter { sharedMesh = PolygonUtil.ToMesh([cloth]) });
        stage.Field.Child("wind");

        var all = new HostObjectCollector();
        var bodies = new FilterByComponent<HostMeshFilter>();
        var colliders = new AddCollider();
        all.AddFollowupStep(bodies);
        bodies.AddFollowupStep(colliders);

        var job = new PipelineGraph();
        job.AddNode(all);
        job.AddNode(bodies);
        job.AddNode(colliders);
        job.Initialize();
        while (job.DoWork(maxMilliseconds: 5))
            stage.Step(1 / 60f);

        Assert.NotNull(sail.Get<HostCollider>());
    }
}
