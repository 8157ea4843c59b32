using Brast;
using Utility;

namespace Marrowfel;

/// <summary>The income that gathers while the player is away.</summary>
public sealed class OfflineSaveData
{
    /// <summary>Offline income is unlocked.</summary>
    public bool Unlock;

    /// <summary>
    /// Red mark of the main screen's offline button; set whenever a new period starts, cleared by the offline panel
    /// when it opens.
    /// </summary>
    public bool RedMark;

    /// <summary>Start of the current accrual period (device clock).</summary>
    public DateTimeEx? OfflineDT;

    /// <summary>Seconds of the period already moved into the pools.</summary>
    public double TotalSecond;

    /// <summary>Coins already accrued (before bonus).</summary>
    public BigNum OfflinePool;

    /// <summary>Dust already accrued.</summary>
    public float OfflinePoolDust;

    /// <summary>Stones already accrued.</summary>
    public float OfflinePoolStone;

    /// <summary>Quick collections used today.</summary>
    public int Immediately;

    /// <summary>Day start of the last daily reset of Immediately.</summary>
    public DateTimeEx? DailyDT;
}
