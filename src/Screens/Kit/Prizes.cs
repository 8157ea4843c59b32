using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>How goods that a table names look in a cell: frame, icon and amount.</summary>
public static class Prizes
{
    public static (Sprite Frame, Sprite Icon, string Amount) Look(
        this AssetsManager assets, EGoodsType kind, int id, int number)
    {
        object amount = kind == EGoodsType.Coin ? new BigNum(number) : number;
        var look = RewardLook.Of(new RewardData(kind, id, amount, guide: null, rate: 1, pause: 0), assets);
        return (look.Frame!, look.Icon!, look.Amount);
    }

    public static (Sprite Frame, Sprite Icon, string Amount)[] Look(
        this AssetsManager assets, IReadOnlyList<EGoodsType> kinds, IReadOnlyList<int> ids, IReadOnlyList<int> numbers) =>
        [.. kinds.Select((kind, i) => assets.Look(kind, ids[i], numbers[i]))];
}
