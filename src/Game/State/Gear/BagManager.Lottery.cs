using Utility;

namespace Marrowfel;

// What is in a box, a present or a recruitment.
partial class BagManager
{
    /// <summary>Opens a box once: counts it and draws what is in it. Whoever asks grants the result.</summary>
    public (List<int> ids, List<EGoodsType> types, List<int> numbers) Lottery(Typeofdraw type)
    {
        var prizes = DrawOnce(type);
        SaveData();
        return prizes;
    }

    /// <summary>The same without saving, for whoever opens many.</summary>
    (List<int> ids, List<EGoodsType> types, List<int> numbers) DrawOnce(Typeofdraw type)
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
            numbers.Add(AmountOf(type, pool.Number[one]));
        }
        bagSaveData.point += box.Points;
        return (ids, types, numbers);
    }

    /// <summary>The gift of coins counts in seconds of idle income, so that it is worth as much at any time.</summary>
    int AmountOf(Typeofdraw type, int number) => type == Typeofdraw.Goldgiftpack
        ? int.CreateSaturating((double)number * profitManager.IncomeConfig.coin_value)
        : number;
}
