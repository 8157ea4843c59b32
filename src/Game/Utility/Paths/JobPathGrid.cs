using System.Numerics;

namespace Utility;

/// <summary>One cell of the ground.</summary>
public sealed class JobPathGrid(int2 pos, Vector3 position)
{
    public int2 Pos => pos;

    /// <summary>The cell's middle under the grid's parent; rows further up stand further back.</summary>
    public Vector3 Position => position;

    /// <summary>False while somebody stands here or is on the way to it.</summary>
    public bool Walkable { get; set; } = true;
}
