using Host;

namespace Marrowfel.UI;

/// <summary>A bar with a knob: the player drags it, or taps where it should go.</summary>
public sealed class Slider : Component, IPress, IDrag
{
    float value;

    public required Image Fill { get; init; }
    public required Node Knob { get; init; }

    /// <summary>The player has moved the knob.</summary>
    public event Action<float>? Moved;

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            Fill.Fill = this.value;
            Knob.Anchored = new((this.value - 0.5f) * Node.Size.X, Knob.Anchored.Y);
        }
    }

    public void Down(Pointer pointer) => Follow(pointer);

    public void Up(Pointer pointer)
    {
    }

    public void Exit(Pointer pointer)
    {
    }

    public void BeginDrag(Pointer pointer) => Follow(pointer);

    public void Drag(Pointer pointer) => Follow(pointer);

    public void EndDrag(Pointer pointer)
    {
    }

    void Follow(Pointer pointer)
    {
        Value = (Node.ToLocal(pointer.World).X - Node.Area.Left) / Node.Size.X;
        Moved?.Invoke(Value);
    }
}
