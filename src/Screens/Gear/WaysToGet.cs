using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>The ways to get more of an item: what it is, and a price for each way.</summary>
public sealed class WaysToGet : Component
{
    const int Most = 3;

    public required IButton tipsClose { get; init; }
    public required ItemCell Thing { get; init; }
    public required Label tipsTiyle { get; init; }
    public required Label tipsName { get; init; }
    public required Label tipsDes { get; init; }

    /// <summary>One for each way, from below.</summary>
    public required PriceTag[] buyItems { get; init; }

    /// <summary>Hidden until it is shown.</summary>
    public static WaysToGet In(Node parent, float x, float y, float width, float height)
    {
        const float Size = 108;
        var card = parent.Card(x, y, width, height);
        card.Catches = true;
        var node = card.Node;
        node.Active = false;
        float top = height / 2;
        var tags = Enumerable.Range(0, Most).Select(i => PriceTag.In(node, 0, 62 - top + i * 104, width - 36, 96, 28));
        return node.Add(new WaysToGet
        {
            tipsTiyle = node.Heading(-26, top - 44, width - 120, 28),
            tipsClose = node.CloseButton(width / 2 - 40, top - 40, 76),
            Thing = node.Cell(0, top - 142, Size),
            tipsName = node.Heading(0, top - 224, width - 30, 28, side: Side.Middle),
            tipsDes = node.Paragraph(0, top - 298, width - 40, 96, 20, side: Side.Middle),
            buyItems = [.. tags],
        });
    }

    protected override void Created() => tipsClose.onClick.AddListener(Hide);

    public void Hide() => Node.Active = false;

    public void Show(ILifeScope scope, int id, params ReadOnlySpan<string> goods)
    {
        var assets = scope.Need<AssetsManager>();
        var item = assets.ItemPair[id];
        Node.Active = true;
        for (int i = 0; i < buyItems.Length; i++)
        {
            buyItems[i].Node.Active = i < goods.Length;
            if (i < goods.Length)
                Offer(scope, buyItems[i], id, assets.AllGoodsConfigPair[goods[i]]);
        }
        Thing.Show(assets.GetItemQuality(item.Quality), assets.GetItemSprite(item.ItemId), "");
        tipsTiyle.Text = I18n.GetText("Main_title_access");
        tipsName.Text = I18n.GetText(item.NameDes[0]);
        tipsDes.Text = I18n.GetText(item.Des.FirstOrDefault(""));
    }
    void Offer(ILifeScope scope, PriceTag tag, int item, GoodsConfig goods)
    {
        var store = scope.Need<StoreManager>();
        tag.Button.onClick.RemoveAllListeners();
        if (goods.CostType is ECostType.free or ECostType.incentive)
        {
            int left = Math.Max(0, goods.TimesPerDay - store.TOD_Goods(goods.ID, 0));
            var payment = goods.CostType == ECostType.free ? Payment.Free : Payment.Sponsor;
            tag.Show(payment, I18n.GetFormattedText("Main_btn_ads", left), left > 0);
            tag.Button.onClick.AddListener(() =>
            {
                if (!store.GetFree(goods, item))
                    scope.Need<TipsExecutor>().Show(I18n.GetText("Main_text_tips"));
            });
            return;
        }
        int price = StoreManager.DiamondPrice(goods);
        tag.Show(price, scope.Need<ProfitManager>().DiamondProperty.Value >= new BigNum(price));
        tag.Button.onClick.AddListener(() => scope.Need<BatteryAdExecutor>().Show(item, goods.ID));
    }
}
