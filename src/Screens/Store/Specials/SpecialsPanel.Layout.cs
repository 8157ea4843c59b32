using Host;

namespace Marrowfel.UI;

partial class SpecialsPanel
{
    public static Node Template()
    {
        const float Column = GoodsOption.Width / 2 + 8;
        const float Row = GoodsOption.Height / 2 + 8;
        var root = Kit.Popup<SpecialsPanel>(out var panel);
        var window = Stall.In(root, 1450, out panel.titleText, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var shelf = window.Box(0, -44, 0, 0, "shelf");
        var boxes = GoodsOption.In<BoxGoodsOption>(shelf, -Column, Row, quality: 4, prices: 2);
        boxes.goods = ["case_1", "case_2"];
        var chests = GoodsOption.In<ChestGoodsOption>(shelf, Column, Row, quality: 2, prices: 2);
        chests.goods = ["case_3", "case_4"];
        var sold = GoodsOption.In<CostumeGoodsOption>(shelf, -Column, -Row, quality: 3, prices: 1);
        sold.goods = ["skin_mechanical_1", "skin_mechanical_2", "skin_mechanical_3"];
        sold.guide = "Store_text_skingift2";
        var won = GoodsOption.In<SkinGoodsOption>(shelf, Column, -Row, quality: 5, prices: 1);
        won.goods = ["skin_demon_1", "skin_demon_2", "skin_demon_3"];
        won.guide = "Store_text_skingift1";
        panel.options = [boxes, chests, sold, won];
        return root;
    }
}
