using Host;
using Orvane_Tools.Core;

namespace Library.Tests.Helpers;

public sealed class OrvaneObjectUtilTests
{
    readonly Stage stage = new();

    [Fact]
    public void Children_are_found_or_made()
    {
        var house = stage.Field.Child("house");
        house.Position = new(3, 4, 0);
        house.Angle = 30;
        var upper = house.Child("LIGHTS");
        Assert.Same(upper, OrvaneObjectUtil.GetOrCreateChild(house, "Lights", ignoreCase: true));
        var made = OrvaneObjectUtil.GetOrCreateChild(house, "Lights", ignoreCase: false);
        Assert.Equal(("Lights", house), (made.Name, made.Parent));
        Assert.Equal(0, made.WorldPosition.Length(), 1e-5f);
        Assert.Equal(-30, made.Angle, 1e-3f);
    }

    [Fact]
    public void A_way_down_the_tree_is_made_once()
    {
        var props = OrvaneObjectUtil.GetOrCreateHierarchy("/Field//Props/");
        Assert.Same(stage.Field, props.Parent);
        Assert.Same(props, OrvaneObjectUtil.GetOrCreateHierarchy("Field/Props"));
        props.Destroy();
        Assert.NotSame(props, OrvaneObjectUtil.GetOrCreateHierarchy("Field/Props"));
    }

    [Fact]
    public void A_name_that_is_taken_gets_a_number()
    {
        Assert.Equal("Box", OrvaneObjectUtil.MakeObjectNameUnique("Box"));
        stage.Field.Child("Box").Child("Box (1)");
        stage.Field.Child("Box (2)").Active = false;
        Assert.Equal("Box (2)", OrvaneObjectUtil.MakeObjectNameUnique("Box"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Components_go_and_are_replaced(bool isOnStage)
    {
        var node = new Node();
        if (isOnStage)
            node.Under(stage.Field);
        for (int i = 0; i < 3; i++)
            node.Add<HostBoxCollider>();
        node.Add<HostMeshCollider>();
        OrvaneObjectUtil.RemoveComponents<HostBoxCollider>(node);
        var next = OrvaneObjectUtil.GetOrAddComponent<HostBoxCollider>(node);
        stage.Step(0.01f);
        Assert.Equal([node.Get<HostMeshCollider>()!, next], node.Components.ToArray());
        OrvaneObjectUtil.RemoveComponent<HostBoxCollider>(null);
    }
}
