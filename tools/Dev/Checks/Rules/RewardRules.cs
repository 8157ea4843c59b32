using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Whatever a table grants or sells: the thing exists, its kind fits, and there is some of it.</summary>
public sealed class RewardRules : Rule
{
    Dictionary<int, Item> items = [];
    HashSet<string> heroes = [];

    public override void Check(Content content)
    {
        items = content.Items.ByKey(row => row.ItemId);
        heroes = content.Heroes.Keys(row => row.ID);

        CheckStore(content);
        CheckPresents(content);
        CheckTasks(content);
        content.EarlyChapters.Parallel("Rewards", "ActAward", "ActAwardNum")
            .Explain(row => Fault(row.Rewards, row.ActAward, row.ActAwardNum));
        content.LateChapters.Parallel("Rewards", "ActAward", "ActAwardNum")
            .Explain(row => Fault(row.Rewards, row.ActAward, row.ActAwardNum));
        content.Drops.Parallel("Item_id", "EGoodsType", "Number")
            .Explain(row => Fault(row.Item_id, row.EGoodsType, row.Number));
        content.Table<TowerDungeon>("TowerDungeon.json").Parallel("gift", "AwardType", "AwardNum")
            .Explain(row => Fault(row.gift, row.AwardType, row.AwardNum));
    }

    void CheckStore(Content content)
    {
        content.Table<FirstBuy>("FirstBuy.json").Parallel("SaleGoods", "EGoodsType", "Number")
            .Explain(row => Fault(row.SaleGoods, row.EGoodsType, row.Number));
        content.Table<CycleBuy>("CycleBuy.json").Parallel("SaleGoods", "EGoodsType", "Number")
            .Explain(row => Fault(row.SaleGoods, row.EGoodsType, row.Number));
        content.Table<PromotionConfig>("PromotionConfig.json").Parallel("Reward", "EGoodsType", "Number")
            .Explain(row => Fault(row.Reward, row.EGoodsType, row.Number));
        content.Table<WeeklyConfig>("WeeklyConfig.json").Parallel("Reward", "EGoodsType", "Number")
            .Explain(row => Fault(row.Reward, row.EGoodsType, row.Number));
        content.Table<VIP>("Vip.json").Parallel("DiscountItem", "EGoodsType", "Number")
            .Explain(row => Fault(row.DiscountItem, row.EGoodsType, row.Number));
        content.Table<Market>("Market.json")
            .Parallel("SaleGoods", "EGoodsType", "Number", "Price", "Discount", "Weight")
            .Explain(row => Fault(row.SaleGoods, row.EGoodsType, row.Number));
    }

    void CheckPresents(Content content)
    {
        content.Table<CodexReward>("CodexReward.json").Parallel("Reward", "EGoodsType", "Number")
            .Explain(row => Fault(row.Reward, row.EGoodsType, row.Number));
        content.Table<SignInConfig>("SignInConfig.json").Parallel("Reward", "EGoodsType", "Number")
            .Explain(row => Fault(row.Reward, row.EGoodsType, row.Number));
        content.Table<TreasurePoint>("TreasurePoint.json").Parallel("Rewards", "EGoodsType", "Number")
            .Explain(row => Fault(row.Rewards, row.EGoodsType, row.Number));
        content.Table<PrizeWheelConfig>("PrizeWheelConfig.json").Parallel("Item_id", "EGoodsType", "Number", "Weight")
            .Explain(row => Fault(row.Item_id, row.EGoodsType, row.Number));
        content.Pools.Parallel("Content", "EGoodsType", "Number", "Weight")
            .Explain(row => Fault(row.Content, row.EGoodsType, row.Number));
        // Shares of a whole are granted here, too.
        content.Table<FlyItem>("FlyItem.json").Parallel("SaleGoods", "EGoodsType", "Number")
            .Explain(row => Fault(
                row.SaleGoods, row.EGoodsType, [.. row.Number.Select(number => (int)MathF.Ceiling(number))]));
    }

    void CheckTasks(Content content)
    {
        content.Table<MaintaskConfig>("Maintask.json")
            .Explain(row => Fault([row.Award], [row.ActAward], [row.ActAwardNum]));
        content.Table<TaskConfig>("TakeConfig.json")
            .Explain(row => Fault([row.Award], [row.ActAward], [row.ActAwardNum]));
        content.Table<Activevalue>("TakestageConfig.json")
            .Explain(row => Fault([row.Award], [row.AwardType], [row.ActAwardNum]));
    }

    string? Fault(int[] ids, EGoodsType[] kinds, int[] numbers)
    {
        for (int i = 0; i < Math.Min(ids.Length, Math.Min(kinds.Length, numbers.Length)); i++)
        {
            if (!items.TryGetValue(ids[i], out var item))
                return $"entry {i + 1}: there is no item {ids[i]}";
            if (!Fits(item, kinds[i]))
                return $"entry {i + 1}: item {ids[i]} can't be granted as {kinds[i]}";
            if (numbers[i] < 1)
                return $"entry {i + 1}: {numbers[i]} of item {ids[i]} is nothing";
        }
        return null;
    }

    /// <summary>The other kinds grant nothing.</summary>
    bool Fits(Item item, EGoodsType kind) => kind switch
    {
        EGoodsType.Diamond => item.ItemId == (int)EDropItemType.Diamond,
        EGoodsType.Ap => item.ItemId == (int)EDropItemType.Ap,
        EGoodsType.Coin => item.ItemId == (int)EDropItemType.Coin,
        EGoodsType.Stone => item.ItemId == (int)EDropItemType.Stone,
        EGoodsType.Dust => item.ItemId == (int)EDropItemType.Dust,
        EGoodsType.Key => item.ItemId == (int)EDropItemType.Key,
        EGoodsType.battery => (EDropItemType)item.ItemId is EDropItemType.OneBattery or EDropItemType.TwoBattery
            or EDropItemType.ThreeBattery,
        EGoodsType.Box => item.Sort is ItemSort.Gift or ItemSort.Box,
        EGoodsType.Role => heroes.Contains($"{item.ItemId}"),
        EGoodsType.RoleFragment => item.Sort == ItemSort.Fragment && !heroes.Contains($"{item.ItemId}")
            || (EDropItemType)item.ItemId is EDropItemType.AllRedFragment or EDropItemType.AllOrangeFragment,
        _ => false,
    };
}
