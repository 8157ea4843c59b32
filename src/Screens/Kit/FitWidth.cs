using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>Keeps a ground as wide as the text on it.</summary>
public sealed class FitWidth : Component
{
    float width;

    public required Label Text { get; init; }
    public float Least { get; init; }
    public float Most { get; init; } = float.PositiveInfinity;
    public float Margin { get; init; }

    protected override void LateUpdate(float dt)
    {
        float wanted = Math.Clamp(Text.Preferred.X + Margin, Least, Most);
        if (wanted == width)
            return;
        width = wanted;
        Node.Size = new Vector2(width, Node.Size.Y);
        Text.Node.Size = new Vector2(width - Margin, Text.Node.Size.Y);
    }
}
