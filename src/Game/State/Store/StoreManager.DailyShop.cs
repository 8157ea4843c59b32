using Brast;

namespace Marrowfel;

// The daily store, and how often each of the goods may be had today.
partial class StoreManager
{
    /// <summary>Draws the offers of the daily store anew.</summary>
    /// <param name="init">The day's first draw, which isn't counted.</param>
    public void UpdateDayItem(bool init) => Unbuilt.Asked(this);

    /// <summary>Marks an offer of the daily store as bought.</summary>
    public void BayDayShop(int index) => Unbuilt.Asked(this);

    /// <summary>For each section of the store (its number) the goods that it shows today.</summary>
    public OrderedDictionary<int, List<string>> GetStoreShowList() => StoreSaveData.StoreShowList;

    /// <summary>Counts the use of goods today; adding 0 only asks.</summary>
    public int TOD_Goods(string id, int add) => StoreSaveData.TOD_Goods.GetValueOrDefault(id) + add;
}
