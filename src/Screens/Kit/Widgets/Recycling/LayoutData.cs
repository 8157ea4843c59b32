using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>How a <see cref="RecycleScrollRect"/> lays out its cells.</summary>
public enum ItemLayout
{
    Horizontal = 0,
    Vertical = 1,

    /// <summary>Scrolls up and down, with as many columns as fit.</summary>
    Grid = 2,
}

/// <summary>The cells of a <see cref="RecycleScrollRect"/>: how many, how large and how far apart.</summary>
public readonly record struct LayoutData(
    int count, ItemLayout layout, Vector2 cellSize, Vector2 spacing, Edges padding);

/// <summary>An entry and the middle of its cell, measured from the content's upper left corner.</summary>
public readonly record struct ItemData(int Index, Vector2 Pos);
