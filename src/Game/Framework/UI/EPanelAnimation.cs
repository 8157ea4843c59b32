namespace Brast.UI;

/// <summary>How a panel comes and goes.</summary>
public enum EPanelAnimation
{
    none = 0,
    /// <summary>Grows from its middle.</summary>
    scale = 1,
    /// <summary>Rises from below.</summary>
    bubble = 2,
    /// <summary>Falls from above.</summary>
    top = 3,
}
