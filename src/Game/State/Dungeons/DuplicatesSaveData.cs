using Brast;
using Utility;

namespace Marrowfel;

/// <summary>The entries and results of the dungeons.</summary>
public sealed class DuplicatesSaveData
{
    /// <summary>00:00 of the day to which the entries belong, by the machine's clock.</summary>
    public DateTimeEx? DailyDT;

    // 1 once the dungeon was swept today.
    public int TODGold;
    public int TODDiamond;
    public int TODIntensify;
    public int TODAbysm;

    // How the next entry is paid.
    public EnterType enterGoldType;
    public EnterType enterDiamondType;
    public EnterType enterIntensifyType;
    public EnterType enterAbysmType;

    // Runs today, and what the last one brought.
    public int GoldCount;
    public BigNum GoldNumber;
    public int DiamondCount;
    public int DiamondTier;
    public int DiamondNumber;
    public int IntensifyCount;
    public int IntensifyNumber;
    public int AbysmCount;

    /// <summary>The tower floor reached.</summary>
    public int TowerTier;
}
