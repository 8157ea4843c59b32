using Marrowfel;
using Marrowfel.UI;

namespace Screens.Tests;

public sealed class BatteryTests : PlayedGame
{
    [Fact]
    public void Each_row_puts_in_its_own_battery_and_asks_before_another_is_lost()
    {
        HoldBattle();
        var (fort, bag) = (Get<FortManager>(), Get<BagManager>());
        var kinds = Get<AssetsManager>().BatteryTypeList;
        Get<BatteryExecutor>().Show();
        Assert.Equal(1, bag.GetBagItem(kinds[0].ItemId).number);        // the present
        Assert.False(fort.IntroduceBatteries());                        // whoever has found them needs no window
        foreach (var kind in kinds)
        {
            fort.UnLockBattery(kind.ID);
            bag.SetBagData(kind.ItemId, 1);
        }
        Get<BatteryExecutor>().Show();
        Play(0.5f);
        var panel = (BatteryPanel)Get<BatteryExecutor>().GetPanel()!;
        foreach (var (row, kind) in panel.batteryItems.Zip(kinds))
        {
            int running = fort.fortSaveData.batteryID;
            row.item.onClick.Invoke();
            row.userBtn.onClick.Invoke();
            Play(0.5f);
            if (kind != kinds[0])
            {
                Assert.Equal(running, fort.fortSaveData.batteryID);
                ((SellResultBatteryPanel)Get<SellResultBatteryExecutor>().GetPanel()!).okBtn.onClick.Invoke();
                Play(0.5f);
            }
            Assert.Equal((kind.ID, 0), (fort.fortSaveData.batteryID, bag.GetBagItem(kind.ItemId).number));
            Assert.False(panel.turret.IsAsleep);
        }
        Get<BatteryExecutor>().Invoke(BatteryExecutor.MSG_BatteryOver, []);
        Assert.True(panel.turret.IsAsleep);
    }

    [Fact]
    public void A_mark_leads_to_a_battery_that_costs_nothing()
    {
        HoldBattle();
        var kinds = Get<AssetsManager>().BatteryTypeList;
        foreach (var kind in kinds)
            Get<FortManager>().UnLockBattery(kind.ID);
        var gift = Get<AssetsManager>().AllGoodsConfigPair[kinds[0].CostType[0]];
        Get<BatteryExecutor>().Show();
        Play(0.5f);
        var rows = ((BatteryPanel)Get<BatteryExecutor>().GetPanel()!).batteryItems;
        Assert.Equal([true, false, false], rows.Select(static row => row.GetMark.Active));
        Assert.True(Get<StoreManager>().GetFree(gift, kinds[0].ItemId));
        Play(10);
        Assert.DoesNotContain(rows, static row => row.GetMark.Active);
        Clock.Time = Clock.Time.AddDays(1);
        Play(10);
        Assert.True(rows[0].GetMark.Active);
    }
}
