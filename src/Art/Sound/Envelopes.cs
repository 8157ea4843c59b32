namespace Art;

/// <summary>How a level, a pitch or a filter goes on over the seconds of a voice.</summary>
static class Envelopes
{
    public static Func<double, double> Steady(double value) => _ => value;

    /// <summary>Runs towards a value and comes close to it after three times the duration.</summary>
    public static Func<double, double> Slide(double from, double to, double duration) =>
        time => to + (from - to) * Math.Exp(-time / duration);

    /// <summary>Something hit: up at once, then fading.</summary>
    public static Func<double, double> Struck(double attack, double decay) =>
        time => time < attack ? time / attack : Math.Exp(-(time - attack) / decay);

    /// <summary>Something held: up, steady, down.</summary>
    public static Func<double, double> Held(double attack, double length, double release) =>
        time => time < attack ? time / attack : time < length ? 1 : Math.Max(0, 1 - (time - length) / release);
}
