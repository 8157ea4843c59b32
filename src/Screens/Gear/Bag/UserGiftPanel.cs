using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Opens as many gifts of one kind as the player likes, and says before what is in them.</summary>
public sealed partial class UserGiftPanel : UIPanel
{
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public IButton shopBtn = null!;
    public Label titleText = null!;
    public Label guideText = null!;
    public Label shopText = null!;
    public ItemCell cell = null!;
    public Heap heap = null!;
    public Picker picker = null!;

    /// <summary>How many of all.</summary>
    public Image slider = null!;
    public Label sliderText = null!;

    public Image contentIcon = null!;
    public Label contentAmount = null!;
    public Label contentText = null!;

    AssetsManager assetsManager = null!;
    BagManager m_Mgr = null!;
    BagItem item = null!;

    public int BuyNumber => picker.Number;

    int maxNumber => Math.Max(1, m_Mgr.GetBagItem(item.id).number);

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        m_Mgr = ThisScope.Need<BagManager>();
        picker.Most = () => maxNumber;
        picker.Changed = ShowChosen;
    }

    public override void Show(object?[] args)
    {
        item = (BagItem)args[0]!;
        picker.Reset();
        base.Show(args);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Main_title_usegift");
        shopText.Text = I18n.GetText("Main_btn_usable");
        contentText.Text = I18n.GetText(item.Des);
        picker.UpdateText();
        ShowChosen();
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgClose);
        shopBtn.onClick.AddListener(ShopBtnClick);
    }

    void ShowChosen()
    {
        string? name = I18n.GetText(item.NameDes);
        var look = assetsManager.Look(item.id, $"x{BuyNumber}");
        cell.Show(look);
        heap.Show(look.Icon, BuyNumber);
        guideText.Text = I18n.GetFormattedText("Main_title_use", $"{name} x{BuyNumber}");
        slider.Fill = BuyNumber / (float)maxNumber;
        sliderText.Text = $"{BuyNumber}/{maxNumber}";
        var (things, amount) = m_Mgr.ContentOf(item);
        contentIcon.Sprite = things.Length == 1 ? assetsManager.GetItemSprite(things[0]) : Kit.Sprite("icon/fragment");
        contentAmount.Text = (amount * BuyNumber).ToString();
    }

    void ShopBtnClick()
    {
        if (m_Mgr.OpenGifts(item.id, BuyNumber))
            Close();
    }
}
