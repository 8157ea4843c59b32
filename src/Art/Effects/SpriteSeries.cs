using Host;

namespace Art;

/// <summary>Sprites that follow each other: flashes, hits, explosions.</summary>
public sealed record SpriteSeries(string Name, float Seconds, IReadOnlyList<Sprite> Frames)
{
    /// <summary>The picture at a share of the whole time, from 0 to 1.</summary>
    public Sprite At(float share) => Frames[Math.Clamp((int)(share * Frames.Count), 0, Frames.Count - 1)];
}
