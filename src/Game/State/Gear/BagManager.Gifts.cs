using Utility;

namespace Marrowfel;

// Gifts say what is in them, and many of them open as fast as one.
partial class BagManager
{
    /// <summary>The player chooses the hero whose fragments it becomes.</summary>
    public static bool IsChoice(BagItem gift) => (Typeofdraw)gift.boxID is Typeofdraw.Allred or Typeofdraw.Allorange;

    /// <summary>What one gift holds: so many of one of these items.</summary>
    public (int[] Items, BigNum Amount) ContentOf(BagItem gift)
    {
        var type = (Typeofdraw)gift.boxID;
        var pool = assetsManager.EquipContentPair[assetsManager.TreasureBoxs[type].CaseId[0]];
        return (pool.Content, new BigNum(AmountOf(type, pool.Number[0])));
    }

    /// <summary>Opens gifts of the bag and shows what was in them. The player owns it when this returns.</summary>
    /// <returns>False when there are fewer, or when it isn't a gift that simply opens.</returns>
    public bool OpenGifts(int id, int number)
    {
        var gift = GetBagItem(id);
        if (number < 1 || gift.number < number || gift.itemSort != ItemSort.Gift || IsChoice(gift))
            return false;
        UpdateBagData(id, -number);
        string source = id == (int)EDropItemType.CoinBox ? EventManager.VL_goal_box : "";
        storeManager.ClearPair();
        foreach (var ((kind, item), amount) in Draw((Typeofdraw)gift.boxID, number, coins: 1))
            storeManager.Reward(kind, item, amount, source, AddData: true);
        storeManager.SendPair(notOpen: false);
        return true;
    }
}
