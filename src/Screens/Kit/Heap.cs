using Host;

namespace Marrowfel.UI;

/// <summary>A heap of one thing behind its cell. With each piece more another one falls onto it.</summary>
public sealed class Heap : Component
{
    const float Size = 96;
    const float Drop = 260;
    const float FallTime = 0.22f;

    /// <summary>Where the pieces lie, from the first to the last that fits.</summary>
    static readonly (float X, float Y)[] places =
    [
        (146, 0), (-146, 0), (222, -4), (-222, -4), (186, 58), (-186, 58), (296, -8), (-296, -8),
        (262, 54), (-262, 54), (150, 112), (-150, 112), (226, 112), (-226, 112),
    ];

    public required Image[] Pieces { get; init; }

    int count = 1;

    /// <param name="y">The ground that it lies on.</param>
    public static Heap In(Node parent, float y)
    {
        var heap = parent.Box(0, y + Size / 2, 0, 0, "heap");
        // What lies higher is behind what lies lower.
        var pieces = new Image[places.Length];
        for (int i = places.Length - 1; i >= 0; i--)
            pieces[i] = heap.Icon("gift", places[i].X, places[i].Y, Size);
        return heap.Add(new Heap { Pieces = pieces });
    }

    /// <summary>The cell before the heap is the first piece.</summary>
    public void Show(Sprite piece, int number)
    {
        bool isOther = Pieces[0].Sprite != piece;
        for (int i = 0; i < Pieces.Length; i++)
        {
            Pieces[i].Sprite = piece;
            Pieces[i].Node.Active = i + 1 < number;
            if (!isOther && i + 1 >= count && i + 1 < number)
                Fall(i);
        }
        count = number;
    }

    void Fall(int index)
    {
        var piece = Pieces[index].Node;
        var (x, y) = places[index];
        piece.Anchored = new(x, y + Drop);
        piece.Alpha = 0;
        piece.FadeTo(1, FallTime / 2);
        piece.AnchorTo(new(x, y), FallTime).Ease(Ease.InQuad);
    }
}
