using Host;

namespace Marrowfel.UI;

partial class SubPrivitegePanle
{
    public static SubPrivitegePanle In(Node window)
    {
        var page = window.Box(0, 0, 928, 0, "cards");
        string[] icons = ["gift", "clock", "", ""];
        var cards = new PrivilegeCard[icons.Length];
        var turrets = new TurretFigure?[icons.Length];
        for (int i = 0; i < icons.Length; i++)
        {
            cards[i] = PrivilegeCard.In(page, (i % 2 - 0.5f) * 470, 282 - i / 2 * 584, quality: i + 2);
            if (icons[i] != "")
                cards[i].Picture.Icon(icons[i], 0, 0, 180);
            else
                turrets[i] = TurretFigure.In(cards[i].Picture, -10, -86, 0.86f);
        }
        return page.Add(new SubPrivitegePanle { Cards = cards, Turrets = turrets });
    }
}
