using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>The page of the gold dungeon: the coins that the damage is worth so far.</summary>
public sealed class HoardPage : SubPanel
{
    public required RollingNumber Amount { get; init; }

    public static HoardPage In(Node board)
    {
        var page = board.Box(0, -40, 1000, 600, "hoard");
        page.Shine(0, 20, 620, Palette.Sun.WithAlpha(120));
        (float X, float Y, float Size)[] heap =
            [(-250, -130, 190), (250, -130, 190), (-130, -90, 240), (130, -90, 240), (0, -60, 300)];
        foreach (var (x, y, size) in heap)
            page.Icon("coin", x, y, size);
        var text = page.Title(0, 190, 700, 74);
        text.Colour = Palette.Sun;
        return page.Add(new HoardPage { Amount = text.Node.Add(new RollingNumber { Text = text }) });
    }

    public override void OnOpen()
    {
        base.OnOpen();
        Amount.Show(default);
    }
}
