using Brast;
using Utility;

namespace Marrowfel;

/// <summary>The income that gathers while the player is away.</summary>
public sealed class OfflineSaveData
{
    /// <summary>The player has come far enough for it.</summary>
    public bool Unlock;

    /// <summary>Nobody has looked at it since it began to gather anew.</summary>
    public bool RedMark;

    /// <summary>Since when it gathers, by the machine's clock, in universal time.</summary>
    public DateTimeEx? OfflineDT;

    /// <summary>False in the records of older versions, whose time is the player's own.</summary>
    public bool IsUniversal;

    /// <summary>Seconds since then that are in the pools already, and the pools: coins without any bonus.</summary>
    public double TotalSecond;
    public BigNum OfflinePool;
    public float OfflinePoolDust;
    public float OfflinePoolStone;

    /// <summary>Quick collections on this day.</summary>
    public int Immediately;
    public DateTimeEx? DailyDT;
}
