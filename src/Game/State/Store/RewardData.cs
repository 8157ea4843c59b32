using Utility;

namespace Marrowfel.UI;

/// <summary>
/// One entry of the popup that shows what the player has received. The texts, the multiplier and the pause of the first
/// entry hold for the whole popup.
/// </summary>
public sealed class RewardData(
    EGoodsType Role, int ItemID, object value, Func<string?>? guide = null, float rate = 1, int pause = 0)
{
    /// <summary>The popup closes by itself after three seconds.</summary>
    public const int ClosesItself = 2;

    /// <summary>The item; a hero's number when the kind is a hero.</summary>
    public int id = ItemID;

    /// <summary>The amount as it is shown: coins as a big number, all others as a whole one.</summary>
    public object profitValue = value;

    /// <summary>How to say the popup's subtitle and title, null for the usual ones.</summary>
    public Func<string?>? guideStr = guide;
    public Func<string?>? Title;

    /// <summary>The kind of treasure box that it was in, from 1; 0 for none. The box stands over the popup.</summary>
    public int Box;

    /// <summary>The icon of whoever pays, which stands over the popup otherwise.</summary>
    public string Sign = "gift";

    /// <summary>What the amount was multiplied by; more than 1 is shown.</summary>
    public float rate = rate;

    /// <summary><see cref="ClosesItself"/>, or 0.</summary>
    public int pauseScene = pause;

    public EGoodsType eGoodsType = Role;

    /// <summary>What is earned all day long.</summary>
    public bool IsCommon => eGoodsType is EGoodsType.Coin or EGoodsType.Ap or EGoodsType.Stone or EGoodsType.Dust;

    /// <summary>Goods as they are granted, with their amount as it is shown.</summary>
    public static RewardData Of(EGoodsType kind, int item, BigNum amount) =>
        new(kind, item, kind == EGoodsType.Coin ? amount : amount.ToInt());

    /// <summary>Equal goods become one entry, at the place of the first. Those given stay as they are.</summary>
    public static RewardData[] AddUp(IEnumerable<RewardData> entries)
    {
        List<RewardData> sums = [];
        foreach (var entry in entries)
        {
            var sum = sums.Find(one =>
                (one.eGoodsType, one.id, one.rate) == (entry.eGoodsType, entry.id, entry.rate));
            if (sum == null)
                sums.Add((RewardData)entry.MemberwiseClone());
            else
                sum.profitValue = Add(sum.profitValue, entry.profitValue);
        }
        return [.. sums];
    }

    static object Add(object one, object other) => (one, other) switch
    {
        (int a, int b) => int.CreateSaturating((long)a + b),
        _ => AsBigNum(one) + AsBigNum(other),
    };

    static BigNum AsBigNum(object amount) => amount is BigNum number ? number : new BigNum((int)amount);
}
