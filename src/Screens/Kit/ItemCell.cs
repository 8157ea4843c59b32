using Host;

namespace Marrowfel.UI;

/// <summary>
/// A square with an item on the colour of its quality, its amount, and what covers it when it is out of reach.
/// </summary>
public sealed class ItemCell : Component
{
    public required Image Frame { get; init; }
    public required Image Icon { get; init; }
    public required Label Amount { get; init; }

    /// <summary>Darkened, with a check.</summary>
    public required Node Claimed { get; init; }

    /// <summary>Darkened, with a lock.</summary>
    public required Node Locked { get; init; }

    /// <summary>A bright ring.</summary>
    public required Node Chosen { get; init; }

    public void Show((Sprite Frame, Sprite Icon, string Amount) look) => Show(look.Frame, look.Icon, look.Amount);

    public void Show(Sprite? frame, Sprite? icon, string amount)
    {
        Frame.Sprite = frame;
        Icon.Sprite = icon;
        Amount.Text = amount;
    }
}
