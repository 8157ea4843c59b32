namespace Host;

/// <summary>A finished sound: left and right samples in turn, from -1 to 1.</summary>
public sealed record SoundClip(string Name, float[] Samples)
{
    public const int Rate = 44100;

    public float Seconds => Samples.Length / 2f / Rate;
}
