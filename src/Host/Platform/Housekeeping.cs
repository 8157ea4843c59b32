namespace Host;

/// <summary>
/// Gives back the memory that loading needed. Pictures and sounds leave much garbage when they are made; afterwards the
/// game makes so little that the runtime would never look for it again.
/// </summary>
sealed class Housekeeping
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

    /// <summary>Halts the game for a moment when there is much to give back and nothing is being made.</summary>
    public void Look()
    {
        long handedOut = GC.GetTotalAllocatedBytes();
        calmLooks = handedOut - seen < Calm ? calmLooks + 1 : 0;
        seen = handedOut;
        if (calmLooks < CalmLooks || handedOut - cleared < Worthwhile)
            return;
        cleared = handedOut;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        Task.Run(NativeHeap.Trim);
    }
}
