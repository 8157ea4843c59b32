namespace Orvane_Tools.Core;

/// <summary>When two numbers or places count as the same, and how directions get a length of 1.</summary>
public static class HostMath
{
    const float SamePlaceSquared = 9.9999994e-11f;
    const float ShortestDirection = 1e-5f;

    public static bool Approximately(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), float.Epsilon * 8);

    /// <summary>A direction of length 1; what is too short to point anywhere becomes zero.</summary>
    public static HostVector3 Normalize(HostVector3 vector)
    {
        var length = vector.Length();
        return length > ShortestDirection ? vector / length : HostVector3.Zero;
    }

    public static bool IsSamePlace(HostVector3 a, HostVector3 b) =>
        HostVector3.DistanceSquared(a, b) < SamePlaceSquared;
}
