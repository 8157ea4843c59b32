using Host;

namespace Marrowfel.UI;

partial class UIRole
{
    /// <summary>A hero whose feet stand at the point; in the battle they are at scale 1.</summary>
    /// <param name="room">What the figure may cover, around that point.</param>
    public static UIRole In(Node parent, float x, float y, float scale = 1, Area? room = null)
    {
        var place = parent.Box(x, y, 0, 0, "UIRole");
        var figure = place.Box(0, 0, 0, 0, "stance").Box(0, 0, 0, 0, "figure").Add(new Puppet { Scale = new(scale) });
        return place.Add(new UIRole { skeleton = figure, scale = scale, room = room });
    }
}
