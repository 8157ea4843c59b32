namespace Host;

/// <summary>Shows a part of a whole as a bar. With a listener, the player can drag it too.</summary>
public sealed class Slider : Component, IPress, IDrag
{
    float value;

    /// <summary>The picture that fills the bar.</summary>
    public Image? Fill { get; set; }

    /// <summary>Stands at the end of the fill; a child of this node.</summary>
    public Node? Knob { get; set; }

    /// <summary>From 0 to 1. More is full, less and what isn't a number is empty.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = value > 0 ? Math.Min(value, 1) : 0;
            Show();
        }
    }

    /// <summary>The player moved it there.</summary>
    public event Action<float>? Dragged;

    public void Down(Pointer pointer) => Drag(pointer);

    public void Up(Pointer pointer) { }

    public void Exit(Pointer pointer) { }

    public void BeginDrag(Pointer pointer) { }

    public void Drag(Pointer pointer)
    {
        if (Dragged == null)
            return;
        var area = Node.Area;
        Value = (Node.ToLocal(pointer.World).X - area.Left) / area.Width;
        Dragged(value);
    }

    public void EndDrag(Pointer pointer) { }

    protected override void Created() => Show();

    void Show()
    {
        if (Fill != null)
            Fill.Fill = value;
        if (Knob != null)
            Knob.AnchorMin = Knob.AnchorMax = new(value, 0.5f);
    }
}
