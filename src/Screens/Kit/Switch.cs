using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>On or off. It only shows its state; whoever listens to the button decides it.</summary>
public sealed class Switch : Component
{
    const float Way = 36;

    public required IButton Button { get; init; }
    public required Image Ground { get; init; }
    public required Label Text { get; init; }
    public required Node Knob { get; init; }

    public void Show(bool isOn, string text)
    {
        Ground.Sprite = Kit.Sprite(isOn ? "switch/on" : "switch/off");
        Text.Text = text;
        Text.Node.Anchored = new(isOn ? -Way + 4 : Way - 4, 0);
        Knob.Anchored = new(isOn ? Way : -Way, Knob.Anchored.Y);
    }
}
