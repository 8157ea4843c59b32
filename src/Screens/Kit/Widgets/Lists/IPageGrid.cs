using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>How the cells of a <see cref="SelectPageList"/> are laid out; it stands on the list's content.</summary>
public sealed class IPageGrid : Component
{
    /// <summary>Rows and columns that are seen at once.</summary>
    public Vector2 Page { get; set; } = Vector2.One;

    /// <summary>Between columns and between rows.</summary>
    public Vector2 CellGap { get; set; }
}
