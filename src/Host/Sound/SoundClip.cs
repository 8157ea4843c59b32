namespace Host;

/// <summary>
/// A finished sound: left and right samples in turn, from -1 to 1. A long one may come and go while its name stays.
/// </summary>
public sealed class SoundClip
{
    public const int Rate = 44100;
    public const int Channels = 2;

    /// <summary>The distance between two samples that can be told apart.</summary>
    public const float Step = 1f / short.MaxValue;

    static readonly short[] none = [];

    readonly Lock gate = new();
    readonly Func<short[]>? load;
    readonly Action? rehearse;

    /// <param name="load">Makes the samples whenever they are wanted; on any thread.</param>
    /// <param name="rehearse">Does what makes the next load quick.</param>
    public SoundClip(string name, Func<short[]> load, Action rehearse) =>
        (Name, this.load, this.rehearse) = (name, load, rehearse);

    public SoundClip(string name, short[] samples) => (Name, Samples) = (name, samples);

    public SoundClip(string name, float[] samples)
        : this(name, Array.ConvertAll(samples, Round))
    {
    }

    /// <summary>A sample from -1 to 1 as it is kept.</summary>
    public static short Round(float sample) => (short)MathF.Round(sample / Step);

    public string Name { get; }

    /// <summary>None while the sound isn't loaded.</summary>
    public short[] Samples { get; private set; } = none;

    /// <summary>One frame is a left and a right sample.</summary>
    public int Frames => Samples.Length / Channels;

    public float Seconds => (float)Frames / Rate;

    public float this[Index sample] => Samples[sample] * Step;

    /// <summary>Takes a while; does nothing where the samples are there.</summary>
    public void Load()
    {
        lock (gate)
            if (load != null && Samples.Length == 0)
                Samples = load();
    }

    /// <summary>Lets whoever makes the samples get ready before they are wanted; nothing of them is kept here.</summary>
    public void Rehearse()
    {
        lock (gate)
            if (Samples.Length == 0)
                rehearse?.Invoke();
    }

    /// <summary>Frees the samples of a sound that can be loaded again. What plays ends undisturbed.</summary>
    public void Unload()
    {
        lock (gate)
            if (load != null)
                Samples = none;
    }
}
