namespace Host;

/// <summary>Where a partly filled image begins.</summary>
public enum Filling
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Clockwise from the top: clocks, waiting times.</summary>
    Around,
}
