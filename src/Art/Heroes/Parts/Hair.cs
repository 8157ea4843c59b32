namespace Art;

/// <summary>A hair style, drawn from the neck.</summary>
/// <param name="Front">Before the head.</param>
/// <param name="Back">Behind the head; it swings.</param>
/// <param name="Under">What a hat leaves to be seen; nothing where it hides all.</param>
public sealed record Hair(PartDrawing? Front, PartDrawing? Back = null, PartDrawing? Under = null)
{
    public static readonly Hair None = new(Front: null);
    public static readonly Hair Spiky = new(ShortHair.Spikes, null, ShortHair.LockUnderHat);
    public static readonly Hair Slick = new(ShortHair.Slick, null, ShortHair.LockUnderHat);
    public static readonly Hair Bowl = new(ShortHair.Bowl, null, ShortHair.LockUnderHat) { CoversEars = true };

    public static readonly Hair Bob = new(LongHair.Bob, LongHair.BobBack, LongHair.LocksUnderHat) { CoversEars = true };
    public static readonly Hair Long = new(LongHair.Long, LongHair.LongBack, LongHair.LocksUnderHat)
    {
        CoversEars = true,
    };
    public static readonly Hair Tail = new(LongHair.Tail, LongHair.TailBack, ShortHair.LockUnderHat);
    public static readonly Hair Buns = new(LongHair.Buns, LongHair.BunsBack, ShortHair.LockUnderHat);
    public static readonly Hair Knot = new(LongHair.Knot, LongHair.KnotBack, ShortHair.LockUnderHat);

    public bool CoversEars { get; init; }
}

static class HairStrokes
{
    public static readonly Look Soft = new() { Depth = 9, Rim = 5, BackLight = 0.3f };

    /// <summary>Fine lines that show which way the hair falls.</summary>
    public static void Strands(this Pen pen, Wearer who, params ReadOnlySpan<string> lines)
    {
        foreach (string line in lines)
            pen.Line(line, 3.2f, Tone.Shade(who.Hair, 0.9f).Fade(0.75f));
    }
}
