namespace Host;

/// <summary>
/// A way around a point that a bone follows by itself, whatever clip is played. Its lower half is the near one.
/// </summary>
/// <param name="Start">Where it begins, in rounds: a bone rests there.</param>
public sealed record Orbit(float RadiusX, float RadiusY, float Seconds, float Start)
{
    /// <summary>Of two bones on one way, one is seen in front of a figure and one behind it.</summary>
    public bool? IsNear { get; init; }

    internal Shift At(float time)
    {
        var (startY, startX) = MathF.SinCos(Start * MathF.Tau);
        var (y, x) = MathF.SinCos((Start + time / Seconds) * MathF.Tau);
        float size = IsNear is { } isNear && isNear != y >= 0 ? 0 : 1;
        return new Shift((x - startX) * RadiusX, (y - startY) * RadiusY, 0, size, size);
    }
}
