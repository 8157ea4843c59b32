using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// Subjects: "limited", "bought", "over", "starter", "starter known" for whoever has its hero, "breaks", "rate", "thanks"
/// for a kind answer, "fair" for another.
/// </summary>
public sealed class OffersPage : GamePage
{
    public override string[] States =>
        ["limited", "bought", "over", "starter", "starter known", "breaks", "rate", "thanks", "fair"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        var store = game.Need<StoreManager>();
        switch (Subject)
        {
            case "starter" or "starter known":
                if (Subject == "starter known")
                    store.Reward(EGoodsType.Role, store.NextFirstBuy!.SaleGoods[0], 1, null, false);
                game.Need<FirstBuyExecutor>().Show();
                break;
            case "breaks":
                game.Need<RemoveAdExecutor>().Show();
                break;
            case "rate" or "thanks" or "fair":
                game.Need<RateExecutor>().Show();
                stage.Step(0);
                var question = (RatePanel)game.Need<RateExecutor>().GetPanel()!;
                if (Subject != "rate")
                    (Subject == "thanks" ? question.rateBtn : question.fbBtn).onClick.Invoke();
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
