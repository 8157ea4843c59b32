namespace Orvane_Tools.Core;

/// <summary>Goes straight from point to point, and stays level before the first and behind the last.</summary>
public class LinearInterpolation : PreparedInterpolation<HostVector2>
{
    /// <param name="dataPoints">In any order.</param>
    public LinearInterpolation(IReadOnlyList<HostVector2> dataPoints)
        : base(CountOf(dataPoints, "At least one data point is required."),
            "The linear interpolation has already been disposed.")
    {
        Items.AddRange(dataPoints);
        Items.Sort((a, b) => a.X.CompareTo(b.X));
        Range = new(Items[0].X, Items[^1].X);
    }

    /// <summary>From the first point to the last.</summary>
    public Interval<float> Range { get; }

    public override float Eval(float t)
    {
        var points = Items;
        if (points.Count == 1 || t < Range)
            return points[0].Y;
        if (t.CompareTo(Range.Max) >= 0)
            return points[^1].Y;
        int i = CollectionUtil.BinarySearchLocation(points, t, (point, x) => point.X.CompareTo(x));
        var p = points[i];
        var q = points[i + 1];
        return p.Y + (q.Y - p.Y) * ((t - p.X) / (q.X - p.X));
    }
}
