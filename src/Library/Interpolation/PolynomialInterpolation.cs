namespace Orvane_Tools.Core;

/// <summary>
/// The one polynomial through all points, weighed from the points themselves. Between many points it swings far out.
/// </summary>
public class PolynomialInterpolation : PreparedInterpolation<HostVector3>
{
    internal const string EmptyText = "At least one data point is required for a polynomial interpolation.";
    internal const string DisposedText = "The polynomial interpolation container cannot be used after being disposed.";

    /// <param name="dataPoints">In any order, each with an x of its own.</param>
    public PolynomialInterpolation(IReadOnlyList<HostVector2> dataPoints)
        : base(CountOf(dataPoints, EmptyText), DisposedText)
    {
        CheckDistinct(dataPoints);
        // Only the weights' proportions count. In quarters of the whole range, the distances of hundreds of points have
        // products that are numbers; divided by the largest, the weights fit into a float.
        double unit = ((double)dataPoints.Max(point => point.X) - dataPoints.Min(point => point.X)) / 4;
        double[] weights = [.. dataPoints.Select(point => Weigh(point.X, dataPoints, unit))];
        double largest = weights.Max(Math.Abs);
        for (int i = 0; i < weights.Length; i++)
            Items.Add(new(dataPoints[i], (float)(weights[i] / largest)));
    }

    /// <summary>One by the product of the distances from all other points.</summary>
    static double Weigh(float x, IReadOnlyList<HostVector2> dataPoints, double unit)
    {
        double product = 1;
        foreach (var other in dataPoints)
        {
            if (other.X != x)
                product *= ((double)x - other.X) / unit;
        }
        return 1 / product;
    }

    internal static void CheckDistinct(IReadOnlyList<HostVector2> dataPoints)
    {
        if (dataPoints.DistinctBy(point => point.X).Count() < dataPoints.Count)
            throw new ArgumentException("No polynomial leads through two points with the same x.", nameof(dataPoints));
    }

    public override float Eval(float t)
    {
        double total = 0;
        double sum = 0;
        foreach (var point in Items)
        {
            if (t == point.X)
                return point.Y;
            double weight = point.Z / ((double)t - point.X);
            sum += weight;
            total += point.Y * weight;
        }
        return (float)(total / sum);
    }
}
