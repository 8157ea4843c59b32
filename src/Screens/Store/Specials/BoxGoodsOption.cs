using System.Globalization;
using Brast;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Treasure boxes for keys, one or ten at a time; the sign tells what can be in them.</summary>
public class BoxGoodsOption : GoodsOption
{
    /// <summary>One box, and ten.</summary>
    public string[] goods = [];

    protected virtual Payment Cost => Payment.Keys;

    GoodsConfig One => Assets.AllGoodsConfigPair[goods[0]];

    /// <summary>From 0 for the plainest on.</summary>
    int Kind => StoreManager.BoxIn(One) - EDropItemType.WoodBox;

    public override void Refresh()
    {
        titleText.Text = I18n.GetText($"Box_title_treasurebox{Kind + 1}");
        guideText.Text = I18n.GetText($"Box_des_box{Kind + 1}");
        for (int i = 0; i < prices.Length; i++)
        {
            var offer = Assets.AllGoodsConfigPair[goods[i]];
            string price = StoreManager.DiamondPrice(offer).ToString(CultureInfo.InvariantCulture);
            prices[i].Show(Cost, price, Store.CanBuyBoxes(offer));
        }
    }

    /// <summary>The player can't pay.</summary>
    protected virtual void TellMissing() =>
        ThisScope.Need<BatteryAdExecutor>().Show((int)EDropItemType.Key, "shop_key_1");

    protected override void Created()
    {
        picture.Icon(One.GoodsIcon, 0, 0, 270);
        Node.IconButton(ButtonColour.Violet, "info", 174, 174, 68, 0.5f).onClick.AddListener(
            () => ThisScope.Need<WeaponProbabilityExecutor>().Show(Typeofdraw.wooden + Kind));
        for (int i = 0; i < prices.Length; i++)
        {
            var offer = Assets.AllGoodsConfigPair[goods[i]];
            prices[i].Node.Tag(-prices[i].Node.Size.X / 2 + 40, 56, $"x{offer.Value}");
            prices[i].Button.onClick.AddListener(() => Buy(offer));
        }
    }

    void Buy(GoodsConfig offer)
    {
        if (Store.BuyBoxes(offer))
            Refresh();
        else
            TellMissing();
    }
}
