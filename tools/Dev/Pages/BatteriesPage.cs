using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// The batteries, one of them running. Subjects: "asleep" none runs, "locked" only the first kind is open, "empty"
/// there are no charges, "info" what a battery does, "more" ways to get one, "spent" the same when they are used up or
/// too dear, "use" one flies into the turret, "swap" the question before another kind takes over.
/// </summary>
public sealed class BatteriesPage : GamePage
{
    public override string[] States => ["asleep", "locked", "empty", "info", "more", "spent", "use", "swap"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        var turret = game.Need<FortManager>();
        var bag = game.Need<BagManager>();
        turret.fortSaveData.InitOpen = true;
        GrownPlayer.Give(game, "");
        if (Subject != "locked")
            foreach (int kind in game.Need<AssetsManager>().BatteryTypes.Keys)
                turret.UnLockBattery(kind);
        if (Subject != "empty")
            foreach (var (item, number) in new[] { (18, 4), (19, 2) })
                bag.SetBagData(item, number);
        if (Subject is not ("asleep" or "empty" or "use"))
            turret.UserBattery(1, 1);
        if (Subject == "spent")
            Spend(game);
        game.Need<BatteryExecutor>().Show();
        stage.Step(0);
        var panel = (BatteryPanel)game.Need<BatteryExecutor>().GetPanel()!;
        for (int i = 0; i < 30; i++)
            stage.Step(1 / 60f);
        if (Subject == "info")
            panel.batteryItems[0].tipsBtn.onClick.Invoke();
        else if (Subject is "more" or "spent")
            panel.batteryItems[0].GetBtn.onClick.Invoke();
        else if (Subject == "use")
            panel.batteryItems[0].userBtn.onClick.Invoke();
        else if (Subject == "swap")
            panel.batteryItems[1].userBtn.onClick.Invoke();
    }

    static void Spend(ILifeScope game)
    {
        game.Need<ProfitManager>().DiamondProperty.Value = new(29);
        foreach (string goods in game.Need<AssetsManager>().BatteryTypeList[0].CostType)
            game.Need<StoreManager>().TOD_Goods(goods, 1);
    }
}
