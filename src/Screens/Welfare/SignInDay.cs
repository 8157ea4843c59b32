using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A day of the sign-in calendar: its number and what it brings. Today's stands in a warm light.</summary>
public sealed class SignInDay : Component
{
    const float StampTime = 0.25f;

    public required Node Halo { get; init; }
    public required Image Card { get; init; }
    public required Label Day { get; init; }
    public required PrizeRow Prizes { get; init; }

    /// <summary>The name of the gift, where there is room.</summary>
    public Label? Gift { get; init; }

    /// <summary>The surface on a day that is neither claimed nor today.</summary>
    public required string Kind { get; init; }

    /// <param name="cell">The size of the prizes.</param>
    public static SignInDay In(Node parent, float x, float y, float width, float height, float cell)
    {
        var halo = parent.Halo(x, y, width, height).Node;
        var card = parent.Card(x, y, width, height);
        float size = cell > 120 ? 32 : 22;
        float head = size * 1.4f;
        return card.Node.Add(new SignInDay
        {
            Halo = halo,
            Card = card,
            Day = card.Node.Heading(0, (height - head) / 2 - size * 0.35f, width - 16, size, side: Side.Middle),
            Prizes = PrizeRow.In(card.Node, 0, -head / 2 - 2, cell),
            Kind = "",
        });
    }

    /// <summary>The last day of the first week: as wide as the calendar, with its prizes at the right.</summary>
    public static SignInDay Wide(Node parent, float x, float y, float width, float height, float cell)
    {
        var halo = parent.Halo(x, y, width, height).Node;
        var card = parent.Card(x, y, width, height, "violet");
        card.Node.Shine(width / 2 - 150, 0, height * 0.98f, Palette.Gold.WithAlpha(120));
        return card.Node.Add(new SignInDay
        {
            Halo = halo,
            Card = card,
            Day = card.Node.Heading(-170, 30, width - 400, 40),
            Gift = card.Node.Text(-170, -30, width - 400, 32),
            Prizes = PrizeRow.In(card.Node, width / 2 - 150, 0, cell),
            Kind = "violet",
        });
    }

    public void Show(int day, (Sprite, Sprite, string)[] prizes, bool isClaimed, bool isToday)
    {
        Day.Text = I18n.GetFormattedText("Store_text_day", day);
        Day.Colour = isClaimed ? Palette.SoftText : Palette.Text;
        Halo.Active = isToday;
        Card.Sprite = Kit.Sprite((isClaimed, isToday, Kind) switch
        {
            (true, _, _) => "card/claimed",
            (_, true, _) => "card/ready",
            (_, _, "") => "card",
            _ => $"card/{Kind}",
        });
        Prizes.Show(prizes, isClaimed);
    }

    /// <summary>The check falls onto the day like a stamp.</summary>
    public void Stamp()
    {
        foreach (var cell in Prizes.Cells)
        {
            cell.Claimed.Scale = new(2.4f);
            cell.Claimed.Alpha = 0;
            cell.Claimed.ScaleTo(1, StampTime).Ease(Ease.InSine);
            cell.Claimed.FadeTo(1, StampTime / 2);
        }
    }
}
