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
        x1 = -u / 2 - distance;
        x2 = -u / 2 + distance;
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
        // Moved by a third of u there is no square any more: y³ + 3p·y − 2q = 0.
        float shift = u / 3;
        float p = (3 * v - u * u) / 9;
        float q = (4.5f * v - u * u) * u / 27 - w / 2;
        float discriminant = p * p * p + q * q;
        if (IsZero(discriminant))
        {
            float root = MathF.Cbrt(q);
            x1 = 2 * root - shift;
            x2 = x3 = -root - shift;
            return 2;
        }
        if (discriminant > 0)
        {
            float distance = MathF.Sqrt(discriminant);
            x1 = MathF.Cbrt(q + distance) + MathF.Cbrt(q - distance) - shift;
            x2 = x3 = float.NaN;
            return 1;
        }
        float angle = MathF.Acos(q / MathF.Sqrt(-p * p * p)) / 3;
        float radius = 2 * MathF.Sqrt(-p);
        x1 = radius * MathF.Cos(angle) - shift;
        x2 = radius * MathF.Cos(angle + MathF.Tau / 3) - shift;
        x3 = radius * MathF.Cos(angle + MathF.Tau * 2 / 3) - shift;
        return 3;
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
