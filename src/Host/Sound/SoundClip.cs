namespace Host;

/// <summary>A finished sound: left and right samples in turn, from -1 to 1.</summary>
public sealed record SoundClip(string Name, float[] Samples)
{
    public const int Rate = 44100;
    public const int Channels = 2;

    /// <summary>One frame is a left and a right sample.</summary>
    public int Frames => Samples.Length / Channels;

    public float Seconds => (float)Frames / Rate;
}
