namespace Art;

/// <summary>How a hero goes down.</summary>
public enum Fall
{
    /// <summary>Thrown onto the back, and bounces.</summary>
    Back,

    /// <summary>Onto the seat, legs forwards; the head sinks.</summary>
    Sit,

    /// <summary>Stiff, over the heels.</summary>
    Board,

    /// <summary>Once around, then sinks.</summary>
    Spin,

    /// <summary>Onto the knees, then face down.</summary>
    Fold,
}
