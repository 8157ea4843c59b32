namespace Host;

/// <summary>Something that a tap switches on and off: a dot of a row of pages, a choice among others.</summary>
public sealed class Toggle : Component, IPress
{
    bool isOn;

    /// <summary>Is seen only while it is on.</summary>
    public Node? Mark { get; set; }

    /// <summary>Where it is one of several.</summary>
    public ToggleGroup? Group { get; set; }

    /// <summary>After it was switched, by a tap or by code.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            isOn = value;
            ShowMark();
            Group?.Follow(this);
            Changed?.Invoke(value);
        }
    }

    public void Down(Pointer pointer) { }

    public void Up(Pointer pointer)
    {
        if (!pointer.Dragging && !(isOn && Group != null))
            IsOn = !isOn;
    }

    public void Exit(Pointer pointer) { }

    protected override void Created() => ShowMark();

    void ShowMark()
    {
        if (Mark != null)
            Mark.Active = isOn;
    }
}
