namespace Dev.Players;

/// <summary>What the frames of a long game cost: the processor's time and garbage.</summary>
sealed class FrameCosts
{
    const int SlowestCount = 5;

    /// <summary>Classes of a twentieth of a millisecond; the last holds all that took longer.</summary>
    readonly long[] classes = new long[1000];

    readonly PriorityQueue<Frame, double> slowest = new();

    public long Count { get; private set; }
    public long Bytes { get; private set; }

    /// <summary>Frames without any garbage.</summary>
    public long Clean { get; private set; }

    public IEnumerable<Frame> Slowest => slowest.UnorderedItems
        .Select(item => item.Element)
        .OrderByDescending(frame => frame.Milliseconds);

    public void Add(double second, TimeSpan time, long bytes)
    {
        Count++;
        Bytes += bytes;
        if (bytes == 0)
            Clean++;
        double milliseconds = time.TotalMilliseconds;
        classes[Math.Min((int)(milliseconds * 20), classes.Length - 1)]++;
        if (slowest.Count < SlowestCount)
            slowest.Enqueue(new(Math.Round(second, 1), Math.Round(milliseconds, 1)), milliseconds);
        else if (slowest.TryPeek(out _, out double least) && milliseconds > least)
            slowest.EnqueueDequeue(new(Math.Round(second, 1), Math.Round(milliseconds, 1)), milliseconds);
    }

    /// <summary>The milliseconds that a share of all frames stays below.</summary>
    public double Below(double share)
    {
        long rest = (long)(Count * share);
        int index = 0;
        while (index < classes.Length - 1 && (rest -= classes[index]) > 0)
            index++;
        return (index + 1) / 20.0;
    }

    public readonly record struct Frame(double Second, double Milliseconds);
}
