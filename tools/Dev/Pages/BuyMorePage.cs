using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>The popup that sells keys for diamonds. Subject "dust": it comes by the hundred.</summary>
public sealed class BuyMorePage : GamePage
{
    public override string[] States => ["dust"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        game.Need<ProfitManager>().DiamondProperty.Value = new BigNum(1840);
        if (Subject == "dust")
            game.Need<BatteryAdExecutor>().Show((int)EDropItemType.Dust, "shop_dust_1");
        else
            game.Need<BatteryAdExecutor>().Show((int)EDropItemType.Key, "shop_key_1");
        stage.Step(0);
        ((BatteryAdPanel)game.Need<BatteryAdExecutor>().GetPanel()!).picker.allBtn.onClick.Invoke();
    }
}
