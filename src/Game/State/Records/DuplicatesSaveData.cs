using Brast;
using Utility;

namespace Marrowfel;

/// <summary>The entries and results of the dungeons.</summary>
public sealed class DuplicatesSaveData
{
    /// <summary>Start of the day of the last reset, device clock.</summary>
    public DateTimeEx? DailyDT;

    /// <summary>1 once that dungeon was swept today.</summary>
    public int TODGold;

    /// <summary>1 once that dungeon was swept today.</summary>
    public int TODDiamond;

    /// <summary>1 once that dungeon was swept today.</summary>
    public int TODIntensify;

    /// <summary>1 once that dungeon was swept today.</summary>
    public int TODAbysm;

    /// <summary>How the next entry of that dungeon is paid.</summary>
    public EnterType enterGoldType;

    /// <summary>How the next entry of that dungeon is paid.</summary>
    public EnterType enterDiamondType;

    /// <summary>How the next entry of that dungeon is paid.</summary>
    public EnterType enterIntensifyType;

    /// <summary>How the next entry of that dungeon is paid.</summary>
    public EnterType enterAbysmType;

    /// <summary>Runs of the gold dungeon today.</summary>
    public int GoldCount;

    /// <summary>Coins won by the last gold-dungeon settlement.</summary>
    public BigNum GoldNumber;

    /// <summary>Runs of the diamond dungeon today.</summary>
    public int DiamondCount;

    /// <summary>Level reached in the last diamond-dungeon settlement.</summary>
    public int DiamondTier;

    /// <summary>Diamonds won by the last diamond-dungeon settlement.</summary>
    public int DiamondNumber;

    /// <summary>Runs of the reinforcement dungeon today.</summary>
    public int IntensifyCount;

    /// <summary>Stones won by the last reinforcement-dungeon settlement.</summary>
    public int IntensifyNumber;

    /// <summary>Runs of the equipment dungeon today.</summary>
    public int AbysmCount;

    /// <summary>Tower floor reached.</summary>
    public int TowerTier;
}
