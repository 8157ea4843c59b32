using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The stores: "" for the goods of the day, "sold" for some sold ones, "diamonds", "coins" for the exchange, "traded"
/// while it counts, and "paid" when its free ones are used up.
/// </summary>
public sealed class StorePage : GamePage
{
    public override string[] States => ["sold", "diamonds", "coins", "traded", "paid"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        game.Need<ResourceExecutor>().Show();
        var store = game.Need<StoreManager>();
        game.Need<ProfitManager>().DiamondProperty.Value = new BigNum(90);
        switch (Subject)
        {
            case "diamonds":
                store.StoreSaveData.BillAmount = 6.49f;
                store.UpdateVip();
                game.Need<DiamondStoreExecutor>().Show();
                break;
            case "coins" or "traded":
                game.Need<ProfitAdExecutor>().Show();
                stage.Step(0);
                if (Subject == "traded")
                    ((ProfitAdPanel)game.Need<ProfitAdExecutor>().GetPanel()!).freeBtn.onClick.Invoke();
                break;
            case "paid":
                store.StoreSaveData.AlchemyNumber = CoinTradeManager.FreeTrades;
                game.Need<ProfitAdExecutor>().Show();
                break;
            default:
                store.StoreSaveData.RefreshTimes = Subject == "sold" ? 1 : 0;
                store.StoreSaveData.dayItems[4].Purchase = store.StoreSaveData.dayItems[0].Purchase = Subject == "sold";
                game.Need<DailyStoreExecutor>().Show();
                break;
        }
    }
}
