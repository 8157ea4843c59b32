using System.Xml;
using Host;
using Orvane_Tools.Core;
using Utility;
using XmlX = Qz.Lanthorn.UI.Util.XmlX;

namespace Library.Examples;

/// <summary>Nodes that are found or made; numbers in XML.</summary>
public sealed class Helpers
{
    sealed class Slot : Component;

    readonly Stage stage = new();

    [Fact]
    public void Trees_stand_where_trees_belong()
    {
        var forest = OrvaneObjectUtil.GetOrCreateHierarchy("Field/Land/Forest");
        forest.Child("oak");

        Assert.Equal("oak", stage.Field.Find("Land/Forest/oak").Name);
        Assert.Equal("oak (1)", OrvaneObjectUtil.MakeObjectNameUnique("oak"));
    }

    [Fact]
    public void A_crate_can_lose_its_shape()
    {
        var crate = stage.Field.Child("crate");
        OrvaneObjectUtil.GetOrAddComponent<HostBoxCollider>(crate).size = new(2, 2, 2);
        OrvaneObjectUtil.RemoveComponents<HostCollider>(crate);
        stage.Step(1 / 60f);

        Assert.Null(crate.Get<HostCollider>());
    }

    [Fact]
    public void A_card_is_dropped_on_the_slot_below_it()
    {
        var slot = Square("slot").Add<Slot>();
        Square("card");

        Assert.Equal(slot, Utils.UiHitted<Slot>(new(stage.ToPixel(slot.Node.ToWorld(default)), 0)));
    }

    [Fact]
    public void What_isnt_written_has_a_default()
    {
        var document = new XmlDocument();
        document.LoadXml("<hero level='12'/>");

        Assert.Equal(12, XmlX.GetIntAttr(document.DocumentElement, "level", 1));
        Assert.Equal(1, XmlX.GetIntAttr(document.DocumentElement, "stars", 1));
    }

    Node Square(string name)
    {
        var square = new Node(name) { Size = new(100) }.Under(stage.Canvas(2));
        square.Add<Veil>();
        return square;
    }
}
