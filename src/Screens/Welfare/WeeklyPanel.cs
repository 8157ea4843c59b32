using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The week card alone, day by day.</summary>
public sealed partial class WeeklyPanel : UIPanel
{
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label titleText = null!;
    public Label infoTitleText = null!;
    public Label infoGuideText = null!;

    /// <summary>What the card brings beside its gifts.</summary>
    public Label infoTitleText2 = null!;

    public WeeklyItem[] weeklyItems = [];
    public PriceTag buy = null!;

    StoreManager Store => ThisScope.Need<StoreManager>();

    WeeklyConfig Card => ThisScope.Need<AssetsManager>().WeeklyConfigs.First(row => row.Type == PrivilegeType.Week);

    bool IsOwned => Store.StoreSaveData.Privilege.ContainsKey(PrivilegeType.Week);

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        var events = ThisScope.Need<EventManager>();
        events.ReportSale(Card.goodsId);
        events.ReportWindow(EventManager.VL_weekly_card);
    }

    public override void Invoke(int msgID, object?[] args)
    {
        base.Invoke(msgID, args);
        if (msgID == WeeklyExecutor.Msg_RefreshView && Node.Active)
            UpdateText();
    }

    protected override void UpdateText()
    {
        var card = Card;
        titleText.Text = I18n.GetText("Main_title_weeklycard");
        infoTitleText.Text = I18n.GetText("Main_title_last");
        infoGuideText.Text = I18n.GetText("Main_text_getreward");
        string share = Written.Number(card.GoldYield * 100);
        infoTitleText2.Text = string.Join('\n',
            I18n.GetFormattedText("Store_text_hangtime", card.OfflineTime),
            I18n.GetFormattedText("Store_text_hanggold", share));
        RefreshItems(card);
        if (IsOwned)
            buy.Show(Payment.Gone, I18n.GetText("Main_btn_purchased"));
        else
            buy.Show(Payment.Money, Store.PriceOf(card.goodsId));
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgClose);
        buy.Button.onClick.AddListener(() =>
        {
            if (!IsOwned)
                Store.BuyProductByID(Card.goodsId);
        });
        foreach (var day in weeklyItems)
            day.Price.Button.onClick.AddListener(() => Store.ClaimCard(PrivilegeType.Week));
    }

    void RefreshItems(WeeklyConfig card)
    {
        var gifts = ThisScope.Need<AssetsManager>().Look(card.EGoodsType, card.Reward, card.Number);
        // None while the card isn't owned.
        int today = Store.CardDaysLeft(PrivilegeType.Week) is { } left ? Math.Max(1, Days - left) : 0;
        bool isClaimed = Store.StoreSaveData.Privilege.GetValueOrDefault(PrivilegeType.Week)?.get == true;
        // Before it is bought the card shows all that it will bring.
        int claimed = today == 0 ? Days : isClaimed ? today : today - 1;
        for (int day = 1; day <= Days; day++)
        {
            var state = day > today ? CardDay.Coming : day < today || isClaimed ? CardDay.Over : CardDay.Ready;
            weeklyItems[day - 1].Show(day, gifts, state, claimed);
        }
    }
}
