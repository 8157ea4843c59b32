using System.Numerics;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// One of the five places of the game at the foot of the screen; the chosen one is larger and golden.
/// </summary>
public sealed class FootTab : Component
{
    const float Rise = 26;
    const float Widen = 20;
    const float TextMargin = 14;
    const float IconSize = 98;
    const float LargeIconSize = 124;

    public required IButton Button { get; init; }
    public required Image Face { get; init; }
    public required Image Icon { get; init; }
    public required Label Text { get; init; }
    public required Node Mark { get; init; }
    public required Label Number { get; init; }

    /// <summary>Covers the symbol of a place that isn't open yet.</summary>
    public required Node Closed { get; init; }

    /// <summary>The size without a choice.</summary>
    public required Vector2 Size { get; init; }

    public void Choose(bool isChosen)
    {
        Face.Sprite = Kit.Sprite(isChosen ? "foot/chosen" : "foot");
        Node.Size = isChosen ? Size + new Vector2(Widen, Rise) : Size;
        float icon = isChosen ? LargeIconSize : IconSize;
        Icon.Node.Size = new(icon, icon);
        Text.Size = isChosen ? 28 : 25;
        Text.Node.Size = Text.Node.Size with { X = Node.Size.X - TextMargin };
        if (isChosen)
            Node.MoveLast();
    }

    public void Lock(bool isLocked)
    {
        Closed.Active = isLocked;
        Icon.IsGrey = isLocked;
    }
}
