namespace Host;

/// <summary>
/// Gives back the memory that loading needed. Pictures and sounds leave much garbage when they are made; afterwards the
/// game makes so little that the runtime would never look for it again.
/// </summary>
public sealed class Housekeeping
{
    /// <summary>Bytes that were handed out since the last time, some of which should be free by now.</summary>
    const long Worthwhile = 48 << 20;

    /// <summary>Whoever hands out less between two looks isn't making pictures or sounds.</summary>
    const long Calm = 1 << 20;

    /// <summary>Long sounds take seconds, in which they ask for nothing.</summary>
    const int CalmLooks = 10;

    long cleared;
    long seen;
    int calmLooks;

    /// <summary>
    /// Halts the game for longer than a frame of a busy game may take: call it when the picture stands still anyway.
    /// Without a window nobody plays for long, so it does nothing.
    /// </summary>
    public static void Clear()
    {
        if (App.Current.Window == null)
            return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        Task.Run(NativeHeap.Trim);
    }

    /// <summary>
    /// Clears when there is much to give back, nothing is being made, and nobody would notice. What the system's own
    /// heap has free goes back beside the game.
    /// </summary>
    internal void Look(bool isNoticed)
    {
        long handedOut = GC.GetTotalAllocatedBytes();
        calmLooks = handedOut - seen < Calm ? calmLooks + 1 : 0;
        seen = handedOut;
        if (calmLooks == CalmLooks)
            Task.Run(NativeHeap.Trim);
        if (isNoticed || calmLooks < CalmLooks || handedOut - cleared < Worthwhile)
            return;
        cleared = handedOut;
        Clear();
    }
}
