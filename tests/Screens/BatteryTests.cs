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
}
