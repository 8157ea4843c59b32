using Utility;

namespace Marrowfel;

// What each spin yields: the key of a slot award.
partial class CasinoManager
{
    public const string CasinoPoolId = "300001";
    public const string LegendPoolId = "300002";

    const int AttributionSpins = 10;

    readonly List<EDropItemType> ItemTypeList = [];

    /// <summary>The weights of the normal pool as they are now; the table keeps those of the start.</summary>
    int[]? weights;

    public CasinoPoolConfig GetCasinoPoolData() => assetsManager.CasinoPoolConfigPair[CasinoPoolId];

    public LegendPoolConfig GetLegendPoolData() => assetsManager.LegendPoolConfigPair[LegendPoolId];

    /// <summary>One normal spin. A new player's first ones follow a script.</summary>
    /// <param name="id">An award whose weight changes with how busy the machine is.</param>
    /// <param name="count">Which of its weights holds from now on.</param>
    public string CasinoNext(string id, int count)
    {
        string result = MathUtils.GetRandomByWeight(GetCasinoPoolData().ContentId, Reweigh(id, count));
        CasinoSaveData.NormalCount++;
        CountSpin();
        var script = assetsManager.guideConfigs.GetValueOrDefault(CasinoSaveData.NormalCount);
        return script is { Type: 1, Result: not "" } ? script.Result : result;
    }

    public string LegendCasinoNext()
    {
        CasinoSaveData.VipCount++;
        CountSpin();
        var pool = GetLegendPoolData();
        return MathUtils.GetRandomByWeight(pool.ContentId, pool.Weight);
    }

    /// <summary>Tells the analytics how many spins there were.</summary>
    public void CasinoAttribution()
    {
        if (!CasinoSaveData.Attribution && CasinoSaveData.AllCount >= AttributionSpins)
        {
            CasinoSaveData.Attribution = true;
            SaveData();
            eventManager.OnEventAttribution(EventManager.Attribution_Slot_10times, true);
        }
        eventManager.OnEventVLSetUserProperty(EventManager.VL_sum_casino, $"{CasinoSaveData.AllCount}");
    }

    /// <summary>Every symbol that any award shows, for the reels to fill up with.</summary>
    public List<EDropItemType> ItemType()
    {
        if (ItemTypeList.Count == 0)
            ItemTypeList.AddRange(assetsManager.CasinoAwardConfigPair.Values
                .SelectMany(award => award.ItemTypes).Where(symbol => symbol != 0).Distinct());
        return ItemTypeList;
    }

    /// <summary>Whether a monster drops something.</summary>
    public bool CalculateDropItem(float dropOdds, string? dropItems) =>
        dropOdds > 0 && !string.IsNullOrEmpty(dropItems) && MathUtils.Chance(dropOdds);

    void CountSpin()
    {
        CasinoSaveData.AllCount++;
        SaveData();
        CasinoAttribution();
    }

    int[] Reweigh(string id, int count)
    {
        var pool = GetCasinoPoolData();
        weights ??= [.. pool.Weight];
        for (int i = 0; i < weights.Length; i++)
            if (pool.ContentId[i] == id)
                weights[i] = assetsManager.ApointConfigs[id].Weight[count];
        return weights;
    }
}
