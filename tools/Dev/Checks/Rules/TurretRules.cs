using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Turrets, their levels, which limit everybody else's, and batteries.</summary>
public sealed class TurretRules : Rule
{
    public override void Check(Content content)
    {
        content.Turrets
            .Counted(row => row.ID, from: 101)
            .Has([101, 102, 103], row => row.ID)
            .Refers(row => [row.icon], content.Catalogue.RoleSpritePair.Keys, "hero sprite")
            .Refers(row => [row.Model], content.Catalogue.AllEquipConfigPair.Keys, "weapon")
            .Each(row => row.Atk_num >= 1 && row.Times > 0 && row.Atk >= 0);

        var levels = content.Table<FortLevel>("Fort.json").Counted(row => row.ID);
        int top = levels.Rows.Count;
        levels
            .Each(row => row.Levelup_cost >= 1 || row.ID == top)
            // The last one is a mark for the end of the bar.
            .Each(row => row.DusCost > 0 || row.ID != top)
            .Each(row => row.FortDamage >= 1);
        if (levels.Rows.Count(row => row.DusCost > 0) < 2)
            levels.Fault("DusCost: at least one level needs a break");
        if (top < content.HeroLevels.Rows.Count)
            levels.Fault($"heroes can't pass the turret's last level, {top}");

        var goods = content.Goods;
        // A battery for nothing could be taken without end.
        var paid = goods.Rows.Where(row => row.GoodsType == EGoodsType.battery && row.CostType != ECostType.free);
        content.Table<BatteryType>("BatteryType.json")
            .Has([1, 2, 3], row => row.ID)
            .Counted(row => row.ID)
            .Each(row => row.ItemId == (int)EDropItemType.OneBattery + row.ID - 1)
            .Each(row => row.Times > 0 && row.Duration >= 1 && row.Speed >= 1)
            .Each(row => row.Timespeed == 60000 / row.Times)
            .Refers(row => row.CostType, paid.Select(row => row.ID), "paid good of kind battery");
    }
}
