using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>The popup that sells keys for diamonds.</summary>
public sealed class BuyMorePage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        game.Need<ProfitManager>().DiamondProperty.Value = new BigNum(1840);
        game.Need<BatteryAdExecutor>().Show((int)EDropItemType.Key, "shop_key_1");
        stage.Step(0);
        ((BatteryAdPanel)game.Need<BatteryAdExecutor>().GetPanel()!).picker.allBtn.onClick.Invoke();
    }
}
