namespace Orvane_Tools.Core;

/// <summary>
/// The one polynomial through all points, multiplied out. It is quicker to ask than
/// <see cref="PolynomialInterpolation"/>, and less exact far from 0.
/// </summary>
public class PolynomialInterpolation2 : PreparedInterpolation<double>
{
    /// <inheritdoc cref="PolynomialInterpolation(IReadOnlyList{HostVector2})"/>
    public PolynomialInterpolation2(IReadOnlyList<HostVector2> dataPoints)
        : base(CountOf(dataPoints, PolynomialInterpolation.EmptyText), PolynomialInterpolation.DisposedText)
    {
        PolynomialInterpolation.CheckDistinct(dataPoints);
        Items.AddRange(MultiplyOut(dataPoints, DividedDifferences(dataPoints)));
    }

    /// <summary>The factors d of d₀ + (x − x₀) (d₁ + (x − x₁) (d₂ + …)).</summary>
    static double[] DividedDifferences(IReadOnlyList<HostVector2> points)
    {
        double[] differences = [.. points.Select(point => (double)point.Y)];
        for (int distance = 1; distance < points.Count; distance++)
        {
            for (int i = points.Count - 1; i >= distance; i--)
            {
                differences[i] = (differences[i] - differences[i - 1]) /
                    ((double)points[i].X - points[i - distance].X);
            }
        }
        return differences;
    }

    /// <summary>The factors of the powers of x, the highest first.</summary>
    static double[] MultiplyOut(IReadOnlyList<HostVector2> points, double[] differences)
    {
        double[] coeff = new double[points.Count];
        for (int i = points.Count - 1; i >= 0; i--)
        {
            // What stands there so far times (x − xᵢ), plus dᵢ.
            int used = points.Count - 1 - i;
            for (int power = used; power > 0; power--)
                coeff[power] -= coeff[power - 1] * points[i].X;
            coeff[used] += differences[i];
        }
        return coeff;
    }

    public override float Eval(float t)
    {
        double result = 0;
        foreach (double factor in Items)
            result = result * t + factor;
        return (float)result;
    }
}
