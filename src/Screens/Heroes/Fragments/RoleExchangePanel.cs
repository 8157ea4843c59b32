using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Opens gifts whose content the player chooses: whose fragments, and how many.</summary>
public sealed partial class RoleExchangePanel : UIPanel
{
    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public IButton shopBtn = null!;
    public Label shopText = null!;
    public Label guideText = null!;
    public Label titleText = null!;
    public IPageList pageList = null!;
    public Picker picker = null!;

    AssetsManager assetsManager = null!;
    BagManager bagManager = null!;
    BagItem item = null!;
    int[] things = [];
    int onClickIndex;

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        bagManager = ThisScope.Need<BagManager>();
        pageList.onItemUpdateAction = ShowCell;
        picker.Most = () => bagManager.GetBagItem(item.id).number;
        picker.Changed = ShowChosen;
    }

    public override void Show(object?[] args)
    {
        item = (BagItem)args[0]!;
        things = bagManager.ContentOf(item).Items;
        onClickIndex = 0;
        picker.Reset();
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        pageList.Data(things.Length);
        pageList.MoveToItemByIndex(0);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Main_title_usegift");
        shopText.Text = I18n.GetText("Main_btn_usable");
        picker.UpdateText();
        ShowChosen();
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgClose);
        shopBtn.onClick.AddListener(ShopClick);
    }

    /// <summary>With the number of those that the player has, and of those that the hero takes.</summary>
    void ShowCell(int index, Node node)
    {
        var cell = node.Need<BagCell>();
        cell.Show(bagManager.GetBagItem(things[index]), index == onClickIndex, assetsManager);
        if (ThisScope.Need<RoleDataManager>().CountFragments(things[index]) is { Length: > 0 } count)
            cell.Cell.Amount.Text = count;
        cell.Button.onClick.SetListener(() => Choose(index));
    }

    void Choose(int index)
    {
        int last = onClickIndex;
        onClickIndex = index;
        pageList.UpdateItemByIndex(last);
        pageList.UpdateItemByIndex(index);
        ShowChosen();
    }

    /// <summary>Small faces don't tell a player whom he is about to help.</summary>
    void ShowChosen() =>
        guideText.Text = $"{I18n.GetText(bagManager.GetBagItem(things[onClickIndex]).NameDes)} x{picker.Number}";

    void ShopClick()
    {
        if (bagManager.OpenChoice(item.id, onClickIndex, picker.Number))
            Close();
    }
}
