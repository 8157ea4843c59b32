using Utility;

namespace Marrowfel.UI;

/// <summary>An award of the slot machine as the player gets it.</summary>
/// <param name="Kind">What it is granted as: larger kinds of a currency are the currency.</param>
/// <param name="Item">Its number in the table of items.</param>
public sealed record SlotPrize(CasinoAwardConfig Award, EGoodsType Kind, EDropItemType Item, BigNum Amount)
{
    /// <summary>Energy from which on three of a kind is more than the usual.</summary>
    const int MuchEnergy = 50;

    /// <summary>The reels that show the prize, from left to right; never none.</summary>
    public int[] Reels { get; } = FindReels(Award);

    public bool IsThreeOfAKind => Reels.Length == Award.ItemTypes.Length;

    /// <summary>Comes about once in forty spins.</summary>
    public bool IsRare => IsThreeOfAKind && (
        Kind is EGoodsType.Key or EGoodsType.battery
        || Award.ItemTypes[0] is EDropItemType.Coin2 or EDropItemType.Coin3 or EDropItemType.Diamond2
            or EDropItemType.Diamond3 or EDropItemType.Stone2 or EDropItemType.Stone3
        || Kind == EGoodsType.Ap && Award.Value >= MuchEnergy);

    /// <summary>
    /// Worth filling the screen. Keys and batteries are listed over the reels, and among several awards purses are
    /// nothing special.
    /// </summary>
    public bool IsJackpot(int among) => IsRare
        && Kind is not (EGoodsType.Key or EGoodsType.battery)
        && (among == 1 || Award.AwardType != EGoodsType.Coin2);

    /// <summary>Three equal symbols win together whatever they are, others only where they show the award.</summary>
    static int[] FindReels(CasinoAwardConfig award)
    {
        var symbols = award.ItemTypes;
        int[] all = [.. Enumerable.Range(0, symbols.Length)];
        if (symbols.Distinct().Count() == 1)
            return all;
        int[] found = [.. all.Where(reel => Shows(symbols[reel], award.AwardType))];
        return found.Length > 0 ? found : [0];
    }

    static bool Shows(EDropItemType symbol, EGoodsType award) => award switch
    {
        EGoodsType.Coin => symbol == EDropItemType.Coin,
        EGoodsType.Coin2 => symbol == EDropItemType.Coin2,
        EGoodsType.Coin3 => symbol == EDropItemType.Coin3,
        EGoodsType.Diamond => symbol == EDropItemType.Diamond,
        EGoodsType.Diamond2 => symbol == EDropItemType.Diamond2,
        EGoodsType.Diamond3 => symbol == EDropItemType.Diamond3,
        EGoodsType.Stone => symbol == EDropItemType.Stone,
        EGoodsType.Stone2 => symbol == EDropItemType.Stone2,
        EGoodsType.Stone3 => symbol == EDropItemType.Stone3,
        EGoodsType.Ap => symbol == EDropItemType.Ap,
        EGoodsType.Key => symbol == EDropItemType.Key,
        EGoodsType.battery => IsBattery(symbol),
        _ => false,
    };

    internal static bool IsBattery(EDropItemType symbol) =>
        symbol is EDropItemType.OneBattery or EDropItemType.TwoBattery or EDropItemType.ThreeBattery;
}
