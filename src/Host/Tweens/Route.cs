using System.Numerics;

namespace Host;

/// <summary>A line through points that knows its length, so that it can be walked at an even speed.</summary>
public sealed class Route
{
    const int PiecesOfBend = 20;

    readonly Vector3[] points;
    readonly int pieces;
    readonly float[] lengths;

    Route(ReadOnlySpan<Vector3> points, int pieces)
    {
        this.points = points.ToArray();
        this.pieces = pieces;
        lengths = new float[Math.Max(0, points.Length - 1) * pieces + 1];
        for (int i = 1; i < lengths.Length; i++)
            lengths[i] = lengths[i - 1] + Vector3.Distance(Place(i - 1), Place(i));
    }

    /// <summary>From point to point.</summary>
    public static Route Straight(params ReadOnlySpan<Vector3> points) => new(points, 1);

    /// <summary>In bends through all points.</summary>
    public static Route Smooth(params ReadOnlySpan<Vector3> points) => new(points, PiecesOfBend);

    public ReadOnlySpan<Vector3> Points => points;

    public float Length => lengths[^1];

    /// <summary>The place after a way from the start; it never leaves the line.</summary>
    public Vector3 At(float way) => Place(PieceAt(way));

    /// <summary>The number of the last point that was reached after a way.</summary>
    public int PointAt(float way) => (int)(PieceAt(way) / pieces);

    internal Route StartingFrom(Vector3 place) => new([place, .. points], pieces);

    /// <summary>Counted in pieces, with the part of the last one behind the point.</summary>
    float PieceAt(float way)
    {
        if (!(way > 0))
            return 0;
        if (way >= Length)
            return lengths.Length - 1;
        int next = 1;
        while (lengths[next] < way)
            next++;
        float before = lengths[next - 1];
        return next - 1 + (way - before) / (lengths[next] - before);
    }

    Vector3 Place(float piece)
    {
        int from = Math.Min((int)(piece / pieces), points.Length - 1);
        float t = piece / pieces - from;
        if (t <= 0)
            return points[from];
        return pieces == 1 ? Vector3.Lerp(points[from], points[from + 1], t) : Bend(from, t);
    }

    /// <summary>The ends stand for the neighbours that they lack.</summary>
    Vector3 Bend(int from, float t)
    {
        var before = points[Math.Max(0, from - 1)];
        var after = points[Math.Min(from + 2, points.Length - 1)];
        return Bend(before, points[from], points[from + 1], after, t);
    }

    /// <summary>A place on the Catmull-Rom curve from start to end, at t from 0 to 1.</summary>
    public static Vector3 Bend(Vector3 before, Vector3 start, Vector3 end, Vector3 after, float t)
    {
        var linear = end - before;
        var square = 2 * before - 5 * start + 4 * end - after;
        var cube = 3 * (start - end) + after - before;
        return start + 0.5f * t * (linear + t * (square + t * cube));
    }
}
