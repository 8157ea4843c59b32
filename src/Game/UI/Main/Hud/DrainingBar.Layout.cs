using Host;

namespace Marrowfel.UI;

partial class DrainingBar
{
    /// <param name="ground">Small bars need a heavier outline to be seen over a battle.</param>
    public static DrainingBar In(
        Node parent, float x, float y, float width, float height, string colour, float speed, string ground = "bar")
    {
        var groove = parent.Picture(ground, x, y, width, height).Node;
        var lost = groove.Cover("lost").Add(new Image { Sprite = Kit.Sprite("bar/pale") });
        var fill = groove.Cover("fill").Add(new Image { Sprite = Kit.Sprite($"bar/{colour}") });
        return groove.Add(new DrainingBar { Fill = fill, Lost = lost, Speed = speed });
    }
}
