using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>Subjects: "limited", "bought", "over", "starter", "breaks", "rate", "thanks".</summary>
public sealed class OffersPage : GamePage
{
    public override string[] States => ["limited", "bought", "over", "starter", "breaks", "rate", "thanks"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        var store = game.Need<StoreManager>();
        switch (Subject)
        {
            case "starter":
                game.Need<FirstBuyExecutor>().Show();
                break;
            case "breaks":
                game.Need<RemoveAdExecutor>().Show();
                break;
            case "rate" or "thanks":
                game.Need<RateExecutor>().Show();
                stage.Step(0);
                if (Subject == "thanks")
                    ((RatePanel)game.Need<RateExecutor>().GetPanel()!).rateBtn.onClick.Invoke();
                break;
            default:
                var offer = game.Need<AssetsManager>().PromotionConfigPair[1];
                store.StoreSaveData.PromotionPair.Remove(offer.gift_id);        // the player had it
                store.AddPromotion(offer, save: false);
                var record = store.StoreSaveData.PromotionPair[offer.gift_id];
                (record.Buyed, record.Timeout) = (Subject == "bought", Subject == "over");
                game.Need<PromotionExecutor>().Invoke(PromotionExecutor.Msg_RefreshBtnState, []);
                break;
        }
    }
}
