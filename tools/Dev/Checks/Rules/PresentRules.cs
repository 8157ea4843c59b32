using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>Calendars, wheels, bubbles, milestones and what sponsor breaks give.</summary>
public sealed class PresentRules : Rule
{
    const int FirstWeek = 1;

    public override void Check(Content content)
    {
        CheckCalendar(content);
        CheckWheel(content);

        content.Table<FlyItem>("FlyItem.json")
            .Unique(row => row.Id)
            .Each(row => row.Weight >= 1 && row.Limit >= 1)
            .Each(row => row.EGoodsType.Zip(row.Number).All(pair =>
                pair.First == EGoodsType.Coin ? pair.Second == 0.2f : pair.Second % 1 == 0));

        content.Table<AdLevel>("AdLevel.json")
            .Counted(row => row.Level, from: 0)
            .Rising(row => row.AdvertisingNum)
            .Each(row => row.AdvertisingNum >= 1 && row.Atk >= 0 && row.Hp >= 0);
        content.Table<AdBuff>("AdBuff.json")
            .Counted(row => row.Level, from: 0)
            .Rising(row => row.AdvertisingNum)
            .Each(row => row.AdvertisingNum >= 1 && row.Cd >= 1)
            .Each(row => row.CoinBuff > 0 && row.AtkBuff > 0 && row.HpBuff > 0);

        var points = content.Table<TreasurePoint>("TreasurePoint.json")
            .Has([1], row => row.Type)
            .Counted(row => row.Id)
            .Each(row => row.Point >= 1);
        if (points.Rows.Count(row => row.IsLoop == 1) != 1)
            points.Fault("IsLoop: exactly one row repeats");

        content.Table<CodexReward>("CodexReward.json")
            .Has([1], row => row.Id)
            .Counted(row => row.Id)
            .Rising(row => row.Points)
            .Each(row => row.Points >= 1);
    }

    /// <summary>Claimed days are marked by these counts.</summary>
    static void CheckCalendar(Content content)
    {
        var days = content.Table<SignInConfig>("SignInConfig.json").Unique(row => row.ID);
        int first = days.Rows.Count(row => row.type == FirstWeek);
        if (first != 7 || days.Rows.Count != 37)
            days.Fault($"type: 7 days are of kind 1 and 30 of another, not {first} of {days.Rows.Count}");
    }

    static void CheckWheel(Content content)
    {
        content.Table<PrizeWheelConfig>("PrizeWheelConfig.json")
            .Has([1], row => row.roll_id)
            .Unique(row => row.roll_id)
            .Rising(row => row.roll_level)
            .Each(row => row.Weight.All(weight => weight >= 1))
            .Each(row => row.Item_id.Length == 8);
    }
}
