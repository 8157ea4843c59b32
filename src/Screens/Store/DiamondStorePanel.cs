using System.Globalization;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>Sells packs of diamonds for practice money, and shows how far it is to the next rank.</summary>
public sealed partial class DiamondStorePanel : UIPanel
{
    public IButton closeBtn = null!;
    public IButton bgCloseBtn = null!;
    public IButton VIPBtn = null!;
    public Label titleText = null!;
    public Label VipValue = null!;
    public Label VipTitle = null!;
    public Label vipSlideValue = null!;
    public Label vipText = null!;
    public Label purseText = null!;
    public Image slider = null!;
    public GoodsCard[] cards = [];

    StoreManager storeManager = null!;
    AssetsManager assetsManager = null!;

    protected override void OnInit()
    {
        storeManager = ThisScope.Need<StoreManager>();
        assetsManager = ThisScope.Need<AssetsManager>();
    }

    public override void UpdatePanel()
    {
        storeManager.InitOrvanePurchase();
        base.UpdatePanel();
        ThisScope.Need<EventManager>().VL_SetCommonArea(EventManager.VL_store);
    }

    public override void Invoke(int msgID, object?[] args)
    {
        if (msgID == DiamondStoreExecutor.MSG_UpdateVip)
            UpdateVip();
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Store_title_demond");
        vipText.Text = I18n.GetText("Store_btn_vip");
        bool isVipOpen = ThisScope.Need<SceneManager>().IsOpen(Feature.Rewards);
        VIPBtn.Paint(isVipOpen ? ButtonColour.Violet : ButtonColour.Grey);
        for (int i = 0; i < cards.Length; i++)
        {
            cards[i].Node.Active = i < assetsManager.diamonds.Count;
            if (i < assetsManager.diamonds.Count)
                Show(cards[i], i, assetsManager.diamonds[i]);
        }
        UpdateVip();
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgCloseBtn);
        VIPBtn.onClick.AddListener(OpenVipPanel);
        foreach (var (place, card) in cards.Index())
            card.Price.Button.onClick.AddListener(
                () => storeManager.BuyProductByID(assetsManager.diamonds[place].goodsId));
    }

    protected override void OnHide()
    {
        base.OnHide();
        ThisScope.Need<EventManager>().VL_SetCommonAreaByDungeon();
    }

    void Show(GoodsCard card, int place, Diamond pack)
    {
        int amount = StoreManager.DiamondsIn(pack);
        card.Show(
            I18n.GetText($"Store_text_diamonds{place + 1}"), Kit.Sprite($"cell/{place + 1}"),
            Kit.Sprite($"icon/{pack.GoodsIcon}"), $"x{new BigNum(amount)}",
            $"+{Written.Percent(Math.Round(pack.DiamondAdditional * 100))}");
        card.Price.Show(Payment.Money, storeManager.PriceOf(pack.goodsId));
    }

    void UpdateVip()
    {
        int rank = storeManager.StoreSaveData.vip;
        float paid = storeManager.StoreSaveData.BillAmount;
        VipValue.Text = rank.ToString(CultureInfo.InvariantCulture);
        var next = assetsManager.VipPair.GetValueOrDefault(rank + 1);
        VipTitle.Text = next == null
            ? I18n.GetText("Main_text_full2")
            : I18n.GetFormattedText("Store_des_recharge", Written.Money(next.Amount - paid), next.VipLevel);
        slider.Fill = next == null ? 1 : paid / next.Amount;
        vipSlideValue.Text = next == null ? Written.Money(paid) : $"{Written.Money(paid)}/{Written.Money(next.Amount)}";
        string purse = Written.Price(PracticePurse.Format(ThisScope.Need<PracticePurse>().Content));
        purseText.Text = $"{I18n.GetFormattedText("Practice_text_purse", purse)}. {PracticePurse.Allowance}.";
    }

    void OpenVipPanel()
    {
        if (!Locks.IsOpen(ThisScope, Feature.Rewards))
            return;
        Close();
        ThisScope.Need<AwardesExecutor>().Show(AwardesPanelType.vip);
    }
}
