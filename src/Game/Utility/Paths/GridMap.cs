namespace Utility;

/// <summary>All cells of a grid.</summary>
public sealed class GridMap(int2 size)
{
    readonly JobPathGrid[] cells = new JobPathGrid[size.x * size.y];

    /// <summary>Column by column, each from below.</summary>
    public ReadOnlySpan<JobPathGrid> Cells => cells;

    public JobPathGrid this[int2 pos]
    {
        get => Has(pos) ? cells[IndexOf(pos)] : throw new ArgumentOutOfRangeException(nameof(pos), pos, null);
        internal set => cells[IndexOf(pos)] = value;
    }

    public bool Has(int2 pos) => (uint)pos.x < (uint)size.x && (uint)pos.y < (uint)size.y;

    /// <summary>Whether one can walk there; beyond the edge nobody can.</summary>
    public bool IsFree(int2 pos) => Has(pos) && cells[IndexOf(pos)].Walkable;

    internal int IndexOf(int2 pos) => pos.x * size.y + pos.y;
}
