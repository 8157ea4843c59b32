using Host;

namespace Marrowfel.UI;

/// <summary>A view in a long list that is there only while it can be seen.</summary>
public class ViewCtrlBase : Component
{
    /// <summary>Its upper and its lower edge.</summary>
    public required Node[] anchors { get; init; }

    /// <summary>Shows the view while it touches the band between two heights of the screen.</summary>
    /// <param name="tAn">Where the band begins.</param>
    /// <param name="bAn">Where it ends.</param>
    public virtual void Visible(Node tAn, Node bAn) =>
        Node.Active = anchors[0].WorldPosition.Y >= bAn.WorldPosition.Y
            && anchors[1].WorldPosition.Y <= tAn.WorldPosition.Y;
}
