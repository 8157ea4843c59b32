namespace Host;

/// <summary>
/// The way between two keys. It stops at a key where a value turns back and runs through where it goes on, and it
/// never swings beyond what the keys say.
/// </summary>
/// <param name="earlier">Time of the key before, or the same as before; later likewise.</param>
readonly struct KeyCurve(float earlier, float before, float after, float later, float time)
{
    readonly float span = after - before;
    readonly float share = (time - before) / (after - before);

    public Shift Between(in Shift a, in Shift b, in Shift c, in Shift d) => b == c ? b : new Shift(
        Between(a.X, b.X, c.X, d.X),
        Between(a.Y, b.Y, c.Y, d.Y),
        Between(a.Angle, b.Angle, c.Angle, d.Angle),
        Between(a.Wide, b.Wide, c.Wide, d.Wide),
        Between(a.High, b.High, c.High, d.High));

    float Between(float a, float b, float c, float d)
    {
        float slope = (c - b) / span;
        float leave = Pass(b - a, before - earlier, slope) * span;
        float arrive = Pass(d - c, later - after, slope) * span;
        float rest = 1 - share;
        return b * rest * rest * (1 + 2 * share) + c * share * share * (1 + 2 * rest)
            + leave * share * rest * rest - arrive * share * share * rest;
    }

    /// <summary>The speed at a key between two slopes.</summary>
    static float Pass(float change, float seconds, float slope)
    {
        float other = seconds > 0 ? change / seconds : 0;
        return other * slope > 0 ? 2 * other * slope / (other + slope) : 0;
    }
}
