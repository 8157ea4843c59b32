/*
 * Checks pipeline steps that filter scene nodes or change them. Each test builds a small scene on
 * the stage and calls Run, which links a collector, the step and an end, works until all is done
 * and returns the nodes the step let through. The tests then look at that list or at the
 * components of the nodes.
 */
using Host;
using Library.Tests.Meshes;
using Orvane_Tools.Core;
using Orvane_Tools.Pipeline;
using Orvane_Tools.Pipeline.Specialized;

namespace Library.Tests.Pipeline;

public sealed class SceneStepsTests
{
    readonly Stage stage = new();

    /// <summary>Sends everything on the stage through a step.</summary>
    IReadOnlyList<Node> Run(PipelineWorker<Node, Node> step)
    {
        var all = new HostObjectCollector();
        var end = new PipelineEnd<Node>();
        all.AddFollowupStep(step);
        step.AddFollowupStep(end);
        var job = new PipelineGraph();
        job.AddNode(all);
        job.AddNode(step);
        // Initialize comes once the nodes are linked and added, and before any work.
        job.Initialize();
        Assert.False(job.DoWork(10_000));
        // The stage moves on a little before the result is returned, so the assertions see the
        // scene after that.
        stage.Step(0.01f);
        return end.Collected;
    }

    [Fact]
    public void Everything_that_is_shown_comes_once()
    {
        var a = stage.Field.Child("a");
        var b = a.Child("b");
        // Nodes under a canvas are collected as well as those in the field. Inactive and destroyed
        // ones are left out.
        var c = stage.Canvas(1).Child("c");
        stage.Field.Child("hidden").Active = false;
        Assert.Equal([a, b, c], Run(new SetStaticFlag(true)));
        b.Destroy();
        Assert.Equal([a, c], Run(new SetStaticFlag(true)));
    }

    [Fact]
    public void Filters_can_be_joined()
    {
        // Both filters name the renderer; the joined one lists it once, in order of first
        // appearance. A box collider passes as a kind of HostCollider.
        var filter = FilterByAnyComponents.Join(
            new(typeof(HostMeshFilter), typeof(HostRenderer)), new(typeof(HostRenderer), typeof(HostCollider)));
        Assert.Equal([typeof(HostMeshFilter), typeof(HostRenderer), typeof(HostCollider)], filter.Types);
        var solid = stage.Field.Child("solid");
        solid.Add<HostBoxCollider>();
        stage.Field.Child("air");
        Assert.Equal([solid], Run(filter));
    }

    [Fact]
    public void Each_body_gets_the_simplest_collider()
    {
        var cube = stage.Field.Child("cube");
        cube.Add<HostMeshCollider>();
        cube.Add<HostBoxCollider>();
        cube.Add(new HostMeshFilter { sharedMesh = Bodies.Cube });
        var turned = stage.Field.Child("turned");
        turned.Add(new HostMeshFilter { sharedMesh = Bodies.TurnedCube });
        var angle = stage.Field.Child("angle");
        angle.Add(new HostMeshFilter { sharedMesh = Bodies.Angle });
        stage.Field.Child("air").Add<HostBoxCollider>();
        // The cube's two colliders give way to one box fitted to its mesh, the turned cube gets a
        // convex mesh and the angle one that isn't convex. Air has no mesh and loses its collider,
        // yet all four nodes are passed on.
        Assert.Equal(4, Run(new AddCollider()).Count);
        var box = Assert.IsType<HostBoxCollider>(Assert.Single(cube.All<HostCollider>()));
        Assert.Equal((new(0.5f), HostVector3.One), (box.center, box.size));
        Assert.True(turned.Need<HostMeshCollider>().convex);
        Assert.False(angle.Need<HostMeshCollider>().convex);
        Assert.Null(stage.Field.Find("air").Get<HostCollider>());
    }

    [Fact]
    public void A_layer_must_have_a_name()
    {
        // The step is made inside the lambda, so the exception may come from its constructor or
        // from the run.
        Assert.Throws<ArgumentException>(() => Run(new SetLayer(31)));
        Assert.Throws<ArgumentException>(() => Run(new SetLayer("nowhere")));
        var node = stage.Field.Child("node");
        Run(new SetLayer(0));
        Assert.Equal("Default", HostLayer.LayerToName(node.Need<HostLayer>().layer));
    }

    [Fact]
    public void Materials_come_from_the_assets()
    {
        var app = new App(Path.GetTempPath(), "1.0");
        var wood = new HostMaterial { name = "wood" };
        // The step gets only paths, so the app must exist and hold the asset before the run. A
        // path without an asset leaves null in its slot, which keeps the others in place.
        app.Assets.Add("materials/wood", () => wood);
        var table = stage.Field.Child("table").Add<HostRenderer>();
        Run(new SetMaterial(["materials/wood", "materials/none"]));
        Assert.Equal([wood, null], table.sharedMaterials);
    }
}
