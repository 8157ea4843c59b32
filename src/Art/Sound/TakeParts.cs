using static Art.Envelopes;

namespace Art;

/// <summary>The parts that most sounds are made of. Times are in seconds, pitches in hertz.</summary>
static class TakeParts
{
    /// <summary>A tone that falls or rises quickly: clicks, thuds, bubbles.</summary>
    public static Take Drop(
        this Take take, double at, double from, double to, double slide, double decay, double gain, double pan = 0) =>
        take.Add(new Voice
        {
            At = at,
            Length = decay * 6,
            Pitch = Slide(from, to, slide),
            Wave = Waves.Sine,
            Level = Struck(0.001, decay),
            Gain = gain,
            Pan = pan,
        });

    /// <summary>A burst of noise around a pitch: contacts, cloth, bits of debris.</summary>
    public static Take Hiss(this Take take, double at, double band, double decay, double gain, double pan = 0) =>
        take.Hiss(at, new Filter(band, Passes.Band, 1), decay, gain, pan);

    public static Take Hiss(this Take take, double at, Filter filter, double decay, double gain, double pan = 0) =>
        take.Add(new Voice
        {
            At = at,
            Length = decay * 6,
            Wave = Waves.Noise(),
            Level = Struck(0.0005, decay),
            Gain = gain,
            Pan = pan,
            Filter = filter,
        });

    /// <summary>A bell; see <see cref="Waves.Bell"/> for its ratio.</summary>
    public static Take Ring(
        this Take take, double at, double note, double decay, double gain,
        double ratio = 3.01, double depth = 1.8, double pan = 0) =>
        take.Add(new Voice
        {
            At = at,
            Length = decay * 5,
            Pitch = Steady(Pitch.Hertz(note)),
            Wave = Waves.Bell(ratio, depth, Math.Min(0.08, decay / 2)),
            Level = Struck(0.0015, decay),
            Gain = gain,
            Pan = pan,
        });

    /// <summary>Bells one after another, from left to right.</summary>
    public static Take Run(
        this Take take, double at, double step, double decay, double gain, double ratio,
        params ReadOnlySpan<string> notes)
    {
        for (int i = 0; i < notes.Length; i++)
        {
            double pan = notes.Length > 1 ? i / (notes.Length - 1.0) - 0.5 : 0;
            take.Ring(at + i * step, Pitch.Note(notes[i]), decay, gain, ratio, pan: pan);
        }
        return take;
    }

    /// <summary>A chord of soft saws that closes like a flower.</summary>
    public static Take Chord(this Take take, double at, double decay, double gain, params ReadOnlySpan<string> notes)
    {
        for (int i = 0; i < notes.Length; i++)
            take.Bloom(at, Pitch.Note(notes[i]), decay, gain, i % 2 * 0.8 - 0.4);
        return take;
    }

    /// <summary>One note of such a chord.</summary>
    public static Take Bloom(this Take take, double at, int note, double decay, double gain, double pan = 0)
    {
        double hertz = Pitch.Hertz(note);
        return take.Add(new Voice
        {
            At = at,
            Length = decay * 3.4,
            Pitch = time => hertz * (1 + 0.004 * Math.Sin(time * 36)),
            Wave = Waves.Saw,
            Level = Struck(0.012, decay),
            Gain = gain,
            Pan = pan,
            Filter = new Filter(Slide(6500, 1400, 0.35)),
        });
    }

    /// <summary>Small high bells, left and right in turn.</summary>
    public static Take Sparkle(this Take take, double at, int count, double gain = 0.09, int root = 0)
    {
        int[] steps = [0, 4, 7, 12];
        for (int i = 0; i < count; i++)
            take.Add(new Voice
            {
                At = at + i * 0.075,
                Length = 0.3,
                Pitch = Steady(Pitch.Hertz(96 + root + steps[i * 7 % steps.Length])),
                Wave = Waves.Sine,
                Level = Struck(0.001, 0.07),
                Gain = gain,
                Pan = i % 2 * 1.2 - 0.6,
            });
        return take;
    }
}
