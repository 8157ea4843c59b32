using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>
/// The stores: "" for the goods of the day, "sold" for some sold ones, "empty" when all are and no new ones come;
/// "diamonds", "patron" for whoever has the highest rank, "checkout" the question before a purchase, "dear" for too
/// much; "coins" for the exchange, "traded" while it counts, "paid" when its free ones are used up, "few" with seven
/// left, "one", and "over".
/// </summary>
public sealed class StorePage : GamePage
{
    public override string[] States =>
    [
        "sold", "empty", "diamonds", "patron", "checkout", "dear", "coins", "traded", "paid", "few", "one", "over",
    ];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        game.Need<ResourceExecutor>().Show();
        var store = game.Need<StoreManager>();
        game.Need<ProfitManager>().DiamondProperty.Value = new BigNum(90);
        switch (Subject)
        {
            case "diamonds" or "patron" or "checkout" or "dear":
                store.StoreSaveData.BillAmount = Subject == "patron" ? 400 : 6.49f;
                store.UpdateVip();
                game.Need<DiamondStoreExecutor>().Show();
                stage.Step(0);
                var diamonds = (DiamondStorePanel)game.Need<DiamondStoreExecutor>().GetPanel()!;
                if (Subject is "checkout" or "dear")
                    diamonds.cards[Subject == "dear" ? 2 : 1].Price.Button.onClick.Invoke();
                break;
            case "coins" or "traded":
                game.Need<ProfitAdExecutor>().Show();
                stage.Step(0);
                if (Subject == "traded")
                    ((ProfitAdPanel)game.Need<ProfitAdExecutor>().GetPanel()!).freeBtn.onClick.Invoke();
                break;
            case "paid" or "few" or "one" or "over":
                store.StoreSaveData.AlchemyNumber = Subject switch
                {
                    "paid" => CoinTradeManager.FreeTrades,
                    "few" => 6,
                    "one" => 12,
                    _ => 13,
                };
                game.Need<ProfitAdExecutor>().Show();
                stage.Step(0);
                if (Subject is "few" or "over")
                    ((ProfitAdPanel)game.Need<ProfitAdExecutor>().GetPanel()!).tenBtn.onClick.Invoke();
                break;
            default:
                store.StoreSaveData.RefreshTimes = Subject switch
                {
                    "sold" => 1,
                    "empty" => 5,
                    _ => 0,
                };
                foreach (var (place, offer) in store.StoreSaveData.dayItems.Index())
                    offer.Purchase = Subject == "empty" || Subject == "sold" && place % 4 == 0;
                game.Need<DailyStoreExecutor>().Show();
                stage.Step(0);
                var goods = (DailyStorePanel)game.Need<DailyStoreExecutor>().GetPanel()!;
                if (Subject == "empty")
                    goods.refreshBtn.onClick.Invoke();
                else
                    goods.cards[2].Price.Button.onClick.Invoke();       // dearer than he can pay
                break;
        }
    }
}
