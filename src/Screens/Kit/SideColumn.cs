using Host;

namespace Marrowfel.UI;

/// <summary>Buttons at the side of the battle. The glass behind them is as high as those that are shown need.</summary>
public sealed class SideColumn : Component
{
    public required Image Glass { get; init; }
    public required LayoutGroup Buttons { get; init; }

    protected override void Update(float dt)
    {
        float height = Buttons.Preferred.Y;
        if (height == Node.Size.Y)
            return;
        Node.Size = Node.Size with { Y = height };
        Glass.Enabled = height > Buttons.Padding.Down;
    }
}
