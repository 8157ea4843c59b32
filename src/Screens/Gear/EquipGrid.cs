using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>A place for one <see cref="UI.EquipItem"/>.</summary>
public sealed class EquipGrid : Component
{
    public EquipItem? EquipItem { get; private set; }

    /// <summary>The cell moves into the middle; who held it before keeps it in mind until told otherwise.</summary>
    public void SetItem(EquipItem? cell)
    {
        EquipItem = cell;
        if (cell == null)
            return;
        var node = cell.Node.Under(Node);
        node.Scale = Vector2.One;
        node.Position = Vector3.Zero;
    }
}
