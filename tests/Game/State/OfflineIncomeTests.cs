using Marrowfel;
using Utility;

namespace Game.Tests.State;

/// <summary>Coins, dust and stones that gather while the player is away.</summary>
public sealed class OfflineIncomeTests : PlayedGame
{
    ProfitManager Balances => Get<ProfitManager>();

    [Theory]
    [InlineData(2, false, 14_400, 3_600, 720)]
    [InlineData(10, false, 43_200, 10_800, 2_160)]
    // Two more hours, and 20 and 10 percent more coins.
    [InlineData(10, true, 74_880, 14_400, 2_880)]
    public void Grows_with_time_up_to_a_limit_that_cards_raise(
        int hours, bool hasCards, int coins, int dust, int stones)
    {
        var tables = Get<AssetsManager>();
        foreach (var row in tables.IncomeConfigs)
            (row.coin_value, row.dust_value, row.stone_value) = (2, 0.5f, 0.1f);
        var card = tables.WeeklyConfigs.Find(row => row.Type == PrivilegeType.Week)!;
        (card.OfflineTime, card.GoldYield) = (2, 0.2f);
        tables.VipPair[1].GoldYield = 0.1f;
        if (hasCards)
        {
            Get<StoreManager>().GetWeekly(PrivilegeType.Week);
            Get<StoreManager>().StoreSaveData.vip = 1;
        }
        Balances.SetOfflineDT(init: true, force: false);
        Clock.Time = Clock.Time.AddHours(hours);

        Assert.Equal((new BigNum(coins), dust, stones), Balances.GetOfflineProfit(false));
        Balances.SetOfflineDT(init: true, force: false);
        Assert.True(Balances.ShowOffline());
        Balances.SetOfflineDT(init: false, force: true);
        Assert.Equal((BigNum.Zero, 0, 0), Balances.GetOfflineProfit(false));
        Clock.Time = Clock.Time.AddMinutes(5).AddSeconds(-1);
        Assert.False(Balances.ShowOffline());
    }

    [Fact]
    public void A_clock_that_was_set_back_begins_anew()
    {
        Balances.SetOfflineDT(init: true, force: false);
        Clock.Time = Clock.Time.AddDays(-3);
        Restart();
        Clock.Time = Clock.Time.AddHours(1);
        Restart();
        Assert.Equal(3600, Balances.GetOfflineSeconds(), 60.0);
    }

    [Fact]
    public void What_has_gathered_keeps_its_worth_when_it_is_put_aside()
    {
        var row = Balances.IncomeConfig;
        (row.coin_value, row.dust_value, row.stone_value) = (1, 1, 1);
        Balances.SetOfflineDT(init: true, force: false);
        Clock.Time = Clock.Time.AddSeconds(100);
        Balances.GetOfflineProfit(cumulate: true);
        row.coin_value = 10;
        Clock.Time = Clock.Time.AddSeconds(10);
        Restart();
        row = Balances.IncomeConfig;
        (row.coin_value, row.dust_value, row.stone_value) = (10, 1, 1);
        Assert.Equal((new BigNum(200), 110, 110), Balances.GetOfflineProfit(false));
    }
}
