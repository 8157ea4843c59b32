using Brast;
using Host;
using Utility;

namespace Marrowfel;

/// <summary>The balances of the player, and what renews them.</summary>
public sealed class ProfitSaveData
{
    /// <summary>Dust balance.</summary>
    public BigNum Dust;

    /// <summary>Enhancement stone balance.</summary>
    public BigNum Stone;

    /// <summary>Badge meter of the normal slot machine; a full meter is 60 (BadgeMax).</summary>
    public int Badge;

    /// <summary>Legend points; a full meter is 6 (PointMax).</summary>
    public int Point;

    /// <summary>Diamond balance.</summary>
    public BigNum Diamond;

    /// <summary>Coin balance.</summary>
    public BigNum Coin;

    /// <summary>Stamina.</summary>
    public int Ap;

    /// <summary>Key balance (lower-case key name).</summary>
    public int key;

    /// <summary>Signed-in days.</summary>
    public int SignInDay;

    /// <summary>Start of the day of the last sign-in.</summary>
    public DateTimeEx? SignInDT;

    /// <summary>Start time of the running legend slot window, null when none.</summary>
    public DateTimeEx? VipDT;

    /// <summary>
    /// The next legend spin is free: set when a legend window opens, cleared by the slot panel when it spends that
    /// spin.
    /// </summary>
    public bool CasinoFree;

    /// <summary>Kept in the record; nothing reads or writes it.</summary>
    public int ApGive;

    /// <summary>
    /// Stamina regeneration mark as invariant date text (Extend.ToStr), null when no regeneration is pending.
    /// </summary>
    public string? ApMarkDT;

    /// <summary>Opens the legend reels, with a free spin.</summary>
    /// <param name="force">Also when they are open, which then begins anew.</param>
    public bool SetVipDT(bool force)
    {
        if (!force && VipDT != null)
            return false;
        VipDT = App.Current.Clock.Now;
        CasinoFree = true;
        return true;
    }

    /// <summary>Closes the legend reels, and tells whether they were open.</summary>
    public bool ClearVipDT()
    {
        bool wasOpen = VipDT != null;
        VipDT = null;
        return wasOpen;
    }
}
