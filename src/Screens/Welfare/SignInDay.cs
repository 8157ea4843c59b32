using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>
/// A day of the sign-in calendar: its number and what it brings. Today's stands in a warm light, claimed ones are
/// stamped.
/// </summary>
public sealed class SignInDay : Component
{
    const float StampTime = 0.25f;
    const float Faded = 0.5f;

    public required Node Halo { get; init; }
    public required Image Card { get; init; }
    public required Label Day { get; init; }
    public required PrizeRow Prizes { get; init; }
    public required Node Paw { get; init; }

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
            Paw = StampOn(card.Node, 0, -head / 2 - 2, cell),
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
            Paw = StampOn(card.Node, width / 2 - 150, 0, cell),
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
        Prizes.Show(prizes);
        Prizes.Node.Alpha = isClaimed ? Faded : 1;
        Paw.Active = isClaimed;
    }

    /// <summary>The paw comes down on the day.</summary>
    public void Stamp()
    {
        Paw.Scale = new(2.4f);
        Paw.Alpha = 0;
        Paw.ScaleTo(1, StampTime).Ease(Ease.InSine);
        Paw.FadeTo(1, StampTime / 2);
    }

    /// <summary>Beside the prize and above its amount, so that both can still be read.</summary>
    static Node StampOn(Node card, float x, float y, float cell) =>
        card.Icon("paw", x + cell * 0.5f, y + cell * 0.14f, cell * 0.7f).Node;
}
