using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The ways to get more of an item: what it is, and a price for each way.</summary>
public sealed class WaysToGet : Component
{
    const int Most = 3;
    const float Step = 110;

    public required IButton tipsClose { get; init; }
    public required ItemCell Thing { get; init; }
    public required Label tipsTiyle { get; init; }
    public required Label tipsName { get; init; }
    public required Label tipsDes { get; init; }
    public required PriceTag[] buyItems { get; init; }

    /// <summary>What is shown and hidden with it.</summary>
    public required Node Layer { get; init; }

    public bool IsShown => Layer.Active;

    /// <summary>A card on a page.</summary>
    public static WaysToGet In(Node page, float x, float y, float width, float height)
    {
        var card = page.Card(x, y, width, height);
        card.Catches = true;
        return Fill(card.Node, card.Node, 0);
    }

    /// <summary>A small window in front of another one.</summary>
    public static WaysToGet Over(Node panel, float width, float height)
    {
        const float Edge = 26;
        var layer = panel.Cover("ways");
        var ground = layer.Ground();
        var ways = Fill(layer.Frame(0, 0, width, height), layer, Edge);
        ground.onClick.AddListener(ways.Hide);
        return ways;
    }

    /// <param name="edge">The width of the frame.</param>
    static WaysToGet Fill(Node place, Node layer, float edge)
    {
        float width = place.Size.X - 2 * edge;
        float top = place.Size.Y / 2 - edge;
        layer.Active = false;
        var title = place.Heading(-26, top - 44, width - 120, 28).Tall(80);
        return place.Add(new WaysToGet
        {
            Layer = layer,
            tipsTiyle = title,
            tipsClose = place.CloseButton(width / 2 - 40, top - 40, 76),
            Thing = place.Cell(0, top - 142, 108),
            tipsName = place.Heading(0, top - 224, width - 30, 28, side: Side.Middle),
            tipsDes = place.Paragraph(0, top - 298, width - 40, 96, 20, side: Side.Middle),
            buyItems =
            [
                .. Enumerable.Range(0, Most)
                    .Select(i => PriceTag.In(place, 0, 62 - top + i * Step, width - 36, 96, 28)),
            ],
        });
    }

    /// <param name="goods">What holds the item, the best way first.</param>
    public void Show(ILifeScope scope, int id, params string[] goods)
    {
        Layer.Active = true;
        Node.Tell(() => Fill(scope, id, goods));
    }

    public void Hide() => Layer.Active = false;

    protected override void Created() => tipsClose.onClick.AddListener(Hide);

    void Fill(ILifeScope scope, int id, string[] goods)
    {
        var assets = scope.Need<AssetsManager>();
        var item = assets.ItemPair[id];
        Thing.Show(assets.Look(id));
        tipsTiyle.Text = I18n.GetText("Main_title_access");
        tipsName.Text = I18n.GetText(item.NameDes[0]);
        tipsDes.Text = I18n.GetText(item.Des.FirstOrDefault(""));
        // They stand on the ground of the card.
        for (int i = 0; i < buyItems.Length; i++)
        {
            buyItems[i].Node.Active = i < goods.Length;
            if (i < goods.Length)
                Offer(scope, buyItems[i], id, assets.AllGoodsConfigPair[goods[^(i + 1)]]);
        }
    }

    static void Offer(ILifeScope scope, PriceTag tag, int item, GoodsConfig goods)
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
                    scope.Need<TipsExecutor>().Tell("Main_text_tips");
            });
            return;
        }
        int price = StoreManager.DiamondPrice(goods);
        tag.Show(price, scope.Need<ProfitManager>().HasDiamonds(price));
        tag.Button.onClick.AddListener(() => scope.Need<BatteryAdExecutor>().Show(item, goods.ID));
    }
}
