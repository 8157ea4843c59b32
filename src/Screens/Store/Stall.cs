using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A window under an awning, with shelves of <see cref="GoodsCard"/>s, three side by side.</summary>
static class Stall
{
    const int PerShelf = 3;

    public static Node In(Node root, float height, out Label title, out IButton close, out IButton ground)
    {
        var window = root.Window(1000, height, out title, out close, out ground);
        window.Place("awning", 0, -52, 1012, 132).From(0.5f, 1);
        title.Node.Parent!.MoveLast();
        title.Node.Parent!.Anchored = new(0, 26);
        close.Node.MoveLast();
        return window;
    }

    /// <param name="y">The middle of the upper shelf.</param>
    public static GoodsCard[] Shelves(this Node window, int count, float y) =>
    [
        .. Enumerable.Range(0, count)
            .Select(i => GoodsCard.In(window, (i % PerShelf - 1) * 312, y - i / PerShelf * 404)),
    ];

    /// <summary>New goods turn over from left to right.</summary>
    public static void TurnOver(GoodsCard[] cards)
    {
        for (int i = 0; i < cards.Length; i++)
        {
            var card = cards[i].Node;
            card.Scale = new(0, 1);
            Tweens.Sequence().Insert(i * 0.05f, card.ScaleTo(1, 0.18f).Ease(Ease.OutBack)).For(card);
        }
    }
}
