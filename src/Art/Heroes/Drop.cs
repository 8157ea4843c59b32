using Host;

namespace Art;

/// <summary>
/// A thing that a hero wears or hides, and that comes off in a fall: a hat, a wheel of cheese, a fish.
/// </summary>
/// <param name="X">From the hip, or from the neck for what is on the head.</param>
/// <param name="Draw">Around its own middle.</param>
public sealed record Drop(float X, float Y, PartDrawing Draw)
{
    public bool IsOnHead { get; init; }

    /// <summary>Drawn behind the hero.</summary>
    public bool IsBehind { get; init; }

    /// <summary>Not to be seen before the fall.</summary>
    public bool IsHidden { get; init; }

    /// <summary>
    /// Where it comes to rest, from the point on the ground where the hero stood; else half a body away from him.
    /// </summary>
    public Shift? Lands { get; init; }
}
