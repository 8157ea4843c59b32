using Utility;

namespace Marrowfel;

// What is in a box, a present or a recruitment.
partial class BagManager
{
    /// <summary>Opens a box once: counts it and draws what is in it. Whoever asks grants the result.</summary>
    public (List<int> ids, List<EGoodsType> types, List<int> numbers) Lottery(Typeofdraw type)
    {
        var box = assetsManager.TreasureBoxs[type];
        List<int> ids = [];
        List<EGoodsType> types = [];
        List<int> numbers = [];
        var draws = bagSaveData.TypeofdrawForNumber;
        int poolID = box.CaseId[0];
        for (int i = 0; i < box.Num; i++)
        {
            int count = draws[type] = draws.GetValueOrDefault(type) + 1;
            bool isBonus = box.CaseIdAdd > 0 && i == box.Num - 1;
            poolID = isBonus ? box.CaseIdAdd : box.PoolOfDraw(count) ?? poolID;
            var pool = assetsManager.EquipContentPair[poolID];
            int one = MathUtils.GetRandomByWeight(pool.Weight);
            ids.Add(pool.Content[one]);
            types.Add(pool.EGoodsType[one]);
            numbers.Add(type == Typeofdraw.Goldgiftpack ? SecondsOfIncome(pool.Number[one]) : pool.Number[one]);
        }
        bagSaveData.point += box.Points;
        SaveData();
        return (ids, types, numbers);
    }

    int SecondsOfIncome(int seconds) =>
        int.CreateSaturating((double)seconds * profitManager.IncomeConfig.coin_value);
}
