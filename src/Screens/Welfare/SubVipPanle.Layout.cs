using Art;
using Host;

namespace Marrowfel.UI;

partial class SubVipPanle
{
    const float Width = 928;
    const int MostPerks = 7;

    /// <summary>So many fill the page between its edges; more of them stand closer.</summary>
    const int FewPerks = 5;
    const float Top = 266;
    const float Bottom = -244;

    public static SubVipPanle In(Node window)
    {
        var page = window.Box(0, 0, Width, 0, "vip");
        var head = page.Card(0, 470, Width, 170, "violet").Node;
        var badge = head.Icon("crown", -374, 4, 150);
        var bar = head.Bar(-46, -24, 468, 46, "violet", out var value);
        var more = head.Button(ButtonColour.Blue, 326, 4, 244, 112, out var moreText, "diamond", 32);

        var perks = page.Box(0, 0, Width, 0, "perks");
        var pack = page.Card(0, -420, Width, 310, "pink").Node;
        var old = pack.Heading(250, 70, 200, 32, side: Side.Middle);
        old.Colour = Palette.SoftText;
        var line = pack.Box(250, 70, 96, 8, "line");
        line.Add(new Image { Sprite = Sprite.White, Colour = Palette.Loss });
        return page.Add(new SubVipPanle
        {
            RankBadge = badge,
            vipText = head.Title(-322, -42, 80, 44),
            slideTitleText = head.Heading(-46, 38, 468, 25),
            Slider = bar,
            slideValueText = value,
            rechargeBtn = more,
            vipBtnText = moreText,
            ShownBadge = page.Icon("crown", -284, 330, 104),
            titleText = page.Heading(46, 330, 540, 40, side: Side.Middle),
            liftBtn = page.IconButton(ButtonColour.Violet, "previous", -404, 330, 96),
            rightBtn = page.IconButton(ButtonColour.Violet, "next", 404, 330, 96),
            Perks = [.. Enumerable.Range(0, MostPerks).Select(i => AddPerk(perks, i))],
            onsaleText = pack.Heading(-180, 116, 500, 32),
            Prizes = PrizeRow.In(pack, -220, -30, 180),
            oldBuyText = old,
            deletImg = line,
            Price = PriceTag.In(pack, 250, -34, 360, 124, 46),
        });
    }

    static Perk AddPerk(Node perks, int place)
    {
        const float Height = 68;
        var row = perks.Box(0, 0, Width, Height);
        if (place % 2 == 0)
            row.Picture("well", 0, 0, Width, Height);
        var icon = row.Icon("coin", -410, 0, 52);
        return new(row, icon, row.Heading(40, 0, 800, 28));
    }
}
