namespace Host;

/// <summary>
/// Keeps the sum of many sounds below the highest level. It holds each block back until it knows the next one, and so
/// turns the volume down in time instead of cutting the peaks off.
/// </summary>
sealed class Limiter(int blockLength)
{
    const float Highest = 0.95f;

    /// <summary>How much the volume comes back with each block: from a half to the whole in 0.2 seconds.</summary>
    const float Recovery = 1.01f;

    readonly float[] held = new float[blockLength];
    float heldGain = 1;
    float gain = 1;

    /// <summary>Takes the next block and puts the one before in its place.</summary>
    public void Pass(Span<float> block)
    {
        float nextGain = Math.Min(1, Highest / Peak(block));
        float end = Math.Min(gain * Recovery, Math.Min(heldGain, nextGain));
        float step = (end - gain) / block.Length;
        for (int i = 0; i < block.Length; i++)
        {
            float sample = held[i] * (gain + step * i);
            held[i] = block[i];
            block[i] = sample;
        }
        gain = end;
        heldGain = nextGain;
    }

    static float Peak(ReadOnlySpan<float> block)
    {
        float peak = 0;
        foreach (float sample in block)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }
}
