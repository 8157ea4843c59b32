using Host;

namespace Marrowfel.UI;

partial class DrainingBar
{
    public static DrainingBar In(
        Node parent, float x, float y, float width, float height, string colour, float speed)
    {
        var lost = parent.Bar(x, y, width, height, "pale");
        var groove = lost.Node.Parent!;
        var fill = groove.Cover("fill").Add(new Image { Sprite = Kit.Sprite($"bar/{colour}") });
        return groove.Add(new DrainingBar { Fill = fill, Lost = lost, Speed = speed });
    }
}
