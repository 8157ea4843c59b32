using Utility;

namespace Marrowfel;

/// <summary>One dungeon as its card shows it: its entries today, its price and what the last run brought.</summary>
public sealed class DuplicatesTypeInfo(DuplicatesType type)
{
    public DuplicatesType type { get; } = type;

    /// <summary>Text keys of the title and the description.</summary>
    public string name = "";
    public string introduce = "Dungeon_des_diamondtips";

    // The levels from which the dungeon is open, and from which it can be swept.
    public int isOpen;
    public int MoopingUp;

    /// <summary>How each entry of a day is paid, in order.</summary>
    public List<EnterType> into_num = [];

    /// <summary>What an entry costs that is paid with diamonds.</summary>
    public int DiamondEnter;

    /// <summary>Runs and sweeps today.</summary>
    public int count;

    public bool isSweep;

    /// <summary>Free from the start of a run to its end; otherwise the day's list decides.</summary>
    public EnterType SaveDataType;

    /// <summary>A run is under way.</summary>
    public bool isBattle;

    // What the last run brought: coins, or diamonds or stones, and the level reached.
    public BigNum goldNumber;
    public int number;
    public int Tier;

    /// <summary>Entries a day.</summary>
    public int sum => into_num.Count;

    public int EntriesLeft => Math.Max(0, sum - count);

    /// <summary>Diamonds for the next entry; 0 when it is paid otherwise.</summary>
    public int Price => PriceOf(enterType);

    /// <summary>
    /// The same for a sweep. Whoever fled from a run keeps its entry, so a sweep costs what the one after it does.
    /// </summary>
    public int SweepPrice =>
        PriceOf(SaveDataType == EnterType.Free ? into_num.ElementAtOrDefault(count + 1) : Listed);

    /// <summary>What a sweep pays.</summary>
    public BigNum Sweep => type == DuplicatesType.Gold ? goldNumber : new(number);

    /// <summary>A run has left something that a sweep can pay again.</summary>
    public bool HasResult => Sweep > BigNum.Zero;

    /// <summary>The same in letters.</summary>
    public string Result => !HasResult ? "???" : type == DuplicatesType.Gold ? $"{goldNumber}" : $"{number}";

    /// <summary>How the next entry is paid. A run that was cut short may be begun again for free.</summary>
    public EnterType enterType => SaveDataType == EnterType.Free ? EnterType.Free : Listed;

    /// <summary>What the day's list says for the next entry; its last price stays.</summary>
    internal EnterType Listed => into_num.Count == 0 ? EnterType.Free : into_num[Math.Min(count, sum - 1)];

    int PriceOf(EnterType payment) => payment == EnterType.Diamond ? DiamondEnter : 0;
}
