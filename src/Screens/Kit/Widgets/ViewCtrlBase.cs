using Host;

namespace Marrowfel.UI;

/// <summary>A view of any height in a long list.</summary>
public class ViewCtrlBase : Component, IVisibleCtrl
{
    /// <summary>Its upper and its lower edge.</summary>
    public required Node[] anchors { get; init; }

    public virtual void Visible(Node tAn, Node bAn) =>
        Node.Active = anchors[0].WorldPosition.Y >= bAn.WorldPosition.Y
            && anchors[1].WorldPosition.Y <= tAn.WorldPosition.Y;
}
