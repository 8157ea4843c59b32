using Brast;
using Host;
using Utility;

namespace Marrowfel;

/// <summary>The balances of the player, and what renews them.</summary>
public sealed class ProfitSaveData
{
    public BigNum Dust;
    public BigNum Stone;

    /// <summary>What the slot machine's spins have filled of the next legend point, and these points.</summary>
    public int Badge;
    public int Point;

    public BigNum Diamond;
    public BigNum Coin;

    /// <summary>Stamina.</summary>
    public int Ap;
    public int key;

    /// <summary>Days signed in, and 00:00 of the last one.</summary>
    public int SignInDay;
    public DateTimeEx? SignInDT;

    /// <summary>When the legend reels opened; null while they are closed.</summary>
    public DateTimeEx? VipDT;

    /// <summary>The next legend spin is free.</summary>
    public bool CasinoFree;

    /// <summary>Kept in the record; nothing reads or writes it.</summary>
    public int ApGive;

    /// <summary>Since when stamina comes back, as text; null while none does.</summary>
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
