using Utility;

namespace Marrowfel.UI;

/// <summary>What one spin has brought. It is promised to the player from the moment at which it is drawn.</summary>
/// <param name="promises">Each pays one prize, once.</param>
public sealed class Winnings(SlotPrize[] prizes, Action[] promises)
{
    public SlotPrize[] Prizes => prizes;

    /// <summary>Worth filling the screen; null for most spins.</summary>
    public SlotPrize? Jackpot { get; } = Array.FindLast(prizes, prize => prize.IsJackpot(among: prizes.Length));

    /// <summary>The one that the reels stop at: the best, or the last of many small ones.</summary>
    public SlotPrize? Shown => Jackpot ?? Array.FindLast(prizes, prize => prize.IsRare) ?? prizes.LastOrDefault();

    /// <summary>Equal goods added up, the largest amount first.</summary>
    public IReadOnlyList<Gain> Gains { get; } =
    [
        .. prizes.GroupBy(static prize => (prize.Kind, prize.Item))
            .Select(static gain => new Gain(gain.Key.Kind, gain.Key.Item, Sum(gain)))
            .OrderByDescending(static gain => gain.Amount.ToDouble()),
    ];

    public void Pay()
    {
        foreach (var pay in promises)
            pay();
    }

    static BigNum Sum(IEnumerable<SlotPrize> prizes) =>
        prizes.Aggregate(BigNum.Zero, static (sum, prize) => sum + prize.Amount);

    public readonly record struct Gain(EGoodsType Kind, EDropItemType Item, BigNum Amount);
}
