using System.Numerics;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A symbol with its name below that opens something; it stands in a <see cref="SideColumn"/>.</summary>
public sealed class SideButton : Component
{
    bool wasHidden;
    Vector2? rest;

    public required IButton Button { get; init; }
    public required Node Symbol { get; init; }
    public required Label Text { get; init; }
    public required Node Mark { get; init; }
    public required Label Number { get; init; }

    /// <summary>One that opens while the player looks on flies to its place.</summary>
    public void Show(bool isShown)
    {
        bool isNew = isShown && wasHidden && !Node.Active;
        wasHidden |= !isShown;
        Node.Active = isShown;
        if (isNew)
            Arrive();
    }

    /// <summary>What opens while the player looks on comes from the middle of the screen.</summary>
    void Arrive()
    {
        var place = rest ??= Symbol.Anchored;
        Symbol.Anchored = place + new Vector2(Node.Parent!.Anchored.X > 0 ? -460 : 460, -420);
        Symbol.Scale = new(2.2f);
        Tweens.Sequence()
            .Insert(0.4f, Symbol.AnchorTo(place, 0.5f).Ease(Ease.InOutSine))
            .Insert(0.4f, Symbol.ScaleTo(1, 0.5f).Ease(Ease.InOutSine))
            .For(Symbol);
    }
}
