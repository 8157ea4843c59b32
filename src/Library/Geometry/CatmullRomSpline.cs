namespace Orvane_Tools.Core;

/// <summary>
/// A smooth way through points. <see cref="Alpha"/> tells how much the distances between them count, from 0 to 1; at
/// 0.5 the way has no loops. A <see cref="Tension"/> of 0 makes it straight from point to point.
/// </summary>
public sealed partial class CatmullRomSpline : IPolyline
{
    readonly List<HostVector3> points;
    float alpha;
    float? length;
    float tension;

    public CatmullRomSpline(IReadOnlyList<HostVector3> points) : this(points, 0.5f, 1)
    {
    }

    public CatmullRomSpline(IReadOnlyList<HostVector3> points, float alpha, float tension)
    {
        this.points = [.. points];
        this.alpha = alpha;
        this.tension = tension;
    }

    public float Alpha
    {
        get => alpha;
        set => SetShape(ref alpha, value);
    }

    public float Tension
    {
        get => tension;
        set => SetShape(ref tension, value);
    }

    void SetShape(ref float current, float value)
    {
        if (HostMath.Approximately(current, value))
            return;
        current = value;
        segments.Clear();
        length = null;
    }

    public int Count => points.Count;

    public HostVector3 this[int index]
    {
        get => points[index];
        set
        {
            if (points[index] == value)
                return;
            points[index] = value;
            length = null;
            UpdateSegmentsLocally(Math.Max(index - 2, 0), Math.Min(index + 1, segments.Count - 1));
        }
    }

    public float Length
    {
        get
        {
            Prepare();
            return length ??= points.Count < 2 ? 0 : segmentLengths.Sum();
        }
    }

    /// <summary>Before the start it is the first point, behind the end the last.</summary>
    public HostVector3 GetPoint(float position)
    {
        if (points.Count == 0)
            return HostVector3.Zero;
        if (points.Count == 1 || position < 0)
            return points[0];
        if (position >= Length)
            return points[^1];
        var (segment, t) = Locate(position);
        return segment.GetPoint(t);
    }

    /// <summary>Its length is about that of the part between two points.</summary>
    public HostVector3 GetTangent(float position)
    {
        if (points.Count < 2)
            return HostVector3.UnitZ;
        var (segment, t) = Locate(position);
        return segment.GetVelocity(t);
    }

    /// <summary>One by the radius of the bend; 0 where the way is straight.</summary>
    public float GetCurvature(float position)
    {
        if (points.Count < 2)
            return float.NaN;
        var (segment, t) = Locate(position);
        var velocity = segment.GetVelocity(t);
        return HostVector3.Cross(velocity, segment.GetAcceleration(t)).Length() / MathF.Pow(velocity.Length(), 3);
    }

    public HostVector3 ClosestPoint(HostVector3 point)
    {
        if (points.Count == 0)
        {
            throw new InvalidOperationException(
                "The catmull rom spline needs at least one point to determine the closest point.");
        }
        if (points.Count == 1)
            return points[0];
        var (index, t) = FindClosest(point);
        return segments[index].GetPoint(t);
    }

    public float ClosestPosition(HostVector3 point)
    {
        if (points.Count < 2)
            return 0;
        var (index, t) = FindClosest(point);
        return segmentLengths.Take(index).Sum() + segmentLengths[index] * t;
    }
}
