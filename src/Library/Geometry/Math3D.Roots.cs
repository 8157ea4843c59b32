namespace Orvane_Tools.Core;

// Each returns how many roots there are, −1 if every number is one. Roots that don't exist aren't numbers.
partial class Math3D
{
    /// <summary>x + u = 0</summary>
    public static int SolveLinear(float u, out float x)
    {
        x = -u;
        return 1;
    }

    /// <summary>a·x + b = 0</summary>
    public static int SolveLinear(float a, float b, out float x)
    {
        x = -b / a;
        if (!IsZero(a))
            return 1;
        return IsZero(b) ? -1 : 0;
    }

    /// <summary>x² + u·x + v = 0, the smaller root first.</summary>
    public static int SolveQuadratic(float u, float v, out float x1, out float x2)
    {
        float discriminant = u * u - 4 * v;
        float distance = IsZero(discriminant) ? 0 : MathF.Sqrt(discriminant) / 2;
        // The root that is nearer to zero would get lost in a difference of large numbers.
        float far = -u / 2 - MathF.CopySign(distance, u);
        float near = distance == 0 ? far : v / far;
        (x1, x2) = (MathF.Min(far, near), MathF.Max(far, near));
        if (discriminant < 0)
            return 0;
        return distance == 0 ? 1 : 2;
    }

    /// <summary>a·x² + b·x + c = 0, the smaller root first.</summary>
    public static int SolveQuadratic(float a, float b, float c, out float x1, out float x2)
    {
        if (!IsZero(a))
            return SolveQuadratic(b / a, c / a, out x1, out x2);
        int count = SolveLinear(b, c, out x1);
        x2 = x1;
        return count;
    }

    /// <summary>x³ + u·x² + v·x + w = 0. Two roots mean that the second is a double one.</summary>
    public static int SolveCubic(float u, float v, float w, out float x1, out float x2, out float x3)
    {
        if (IsZero(w))
        {
            x1 = 0;
            return 1 + SolveQuadratic(u, v, out x2, out x3);
        }
        (x1, x2, x3) = SolveCubic(u, v, w, out int count);
        return count;
    }

    /// <summary>In single precision the large numbers on the way would swallow small roots.</summary>
    static (float x1, float x2, float x3) SolveCubic(double u, double v, double w, out int count)
    {
        // For y = 3x + u there is no square any more: y³ + 3p·y − q = 0.
        double p = 3 * v - u * u;
        double q = (9 * v - 2 * u * u) * u - 27 * w;
        // 4p³ + q²; where these cancel each other out, without the large numbers in them.
        double discriminant = p >= 0
            ? 4 * p * p * p + q * q
            : 27 * (4 * v * v * v - u * u * v * v + 4 * u * u * u * w + 27 * w * w - 18 * u * v * w);
        if (discriminant < 0)
        {
            count = 3;
            double angle = Math.Atan2(Math.Sqrt(-discriminant), q) / 3;
            double radius = 2 * Math.Sqrt(-p);
            return (
                ToX(radius * Math.Cos(angle)),
                ToX(radius * Math.Cos(angle + Math.Tau / 3)),
                ToX(radius * Math.Cos(angle + Math.Tau * 2 / 3)));
        }
        double root = Math.Cbrt((q + Math.CopySign(Math.Sqrt(discriminant), q)) / 2);
        if (discriminant > 0)
        {
            count = 1;
            return (ToX(root - p / root), float.NaN, float.NaN);
        }
        count = 2;
        return (ToX(2 * root), ToX(-root), ToX(-root));

        // A root near zero is a difference of large numbers: a step towards it brings back its digits.
        float ToX(double y)
        {
            double x = (y - u) / 3;
            double next = x - Value(x) / ((3 * x + 2 * u) * x + v);
            return (float)(Math.Abs(Value(next)) < Math.Abs(Value(x)) ? next : x);
        }

        double Value(double x) => ((x + u) * x + v) * x + w;
    }

    /// <summary>a·x³ + b·x² + c·x + d = 0. Two roots mean that the second is a double one.</summary>
    public static int SolveCubic(float a, float b, float c, float d, out float x1, out float x2, out float x3)
    {
        if (!IsZero(a))
            return SolveCubic(b / a, c / a, d / a, out x1, out x2, out x3);
        int count = SolveQuadratic(b, c, d, out x1, out x2);
        x3 = x2;
        return count;
    }
}
