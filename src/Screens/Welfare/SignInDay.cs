using Art;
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

    /// <summary>Grows on steps that were taken.</summary>
    public Node? Moss { get; init; }

    /// <summary>What was taken from it is gone.</summary>
    bool IsStep => Moss != null;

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
        });
    }

    /// <summary>A step of the stair, whose prize stands on it until somebody takes it.</summary>
    /// <param name="top">Its upper edge; it goes down as far as the stair.</param>
    public static SignInDay Step(Node stair, float x, float foot, float top, float width, float cell)
    {
        float height = top - foot;
        var halo = stair.Shine(x, top + cell / 2 + 8, cell * 2.4f, Palette.Sun);
        var card = stair.Picture("step", x, foot + height / 2, width, height);
        card.Node.Stones(height, width - 6, 190);
        return card.Node.Add(new SignInDay
        {
            Halo = halo,
            Card = card,
            Moss = card.Node.Moss(height, width),
            Day = card.Node.Title(0, height / 2 - 54, width - 2, 22),
            Prizes = PrizeRow.In(card.Node, 0, height / 2 + cell / 2 + 8, cell),
            Paw = card.Node.Icon("paw", 0, height / 2 - 112, 74).Node,
        });
    }

    public void Show(int day, (Sprite, Sprite, string)[] prizes, bool isClaimed, bool isToday)
    {
        Day.Text = I18n.GetFormattedText("Store_text_day", day);
        if (!IsStep)
            Day.Colour = isClaimed ? Palette.SoftText : Palette.Text;
        Halo.Active = isToday;
        string surface = IsStep ? "step" : "card";
        Card.Sprite = Kit.Sprite(isClaimed ? $"{surface}/claimed" : isToday ? $"{surface}/ready" : surface);
        Prizes.Show(prizes);
        Prizes.Node.Alpha = !isClaimed ? 1 : IsStep ? 0 : Faded;
        Paw.Active = isClaimed;
        Moss?.Active = isClaimed;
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
