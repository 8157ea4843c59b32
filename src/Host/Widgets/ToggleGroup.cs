namespace Host;

/// <summary>Toggles of which one at most is on. A tap chooses another one; only code can switch off the last.</summary>
public sealed class ToggleGroup : Component
{
    public Toggle? Chosen { get; private set; }

    internal void Follow(Toggle toggle)
    {
        var before = Chosen;
        if (toggle.IsOn)
        {
            Chosen = toggle;
            if (before != null && before != toggle)
                before.IsOn = false;
        }
        else if (before == toggle)
            Chosen = null;
    }
}
