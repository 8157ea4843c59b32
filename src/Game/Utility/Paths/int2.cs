namespace Utility;

/// <summary>A cell of a grid: the column from the left, the row from below.</summary>
public readonly record struct int2(int x, int y)
{
    public static int2 operator +(int2 a, int2 b) => new(a.x + b.x, a.y + b.y);

    public static int2 operator -(int2 a, int2 b) => new(a.x - b.x, a.y - b.y);
}
