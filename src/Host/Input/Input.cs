namespace Host;

/// <summary>What a window tells the pointer.</summary>
public enum Input
{
    /// <summary>The button went down, at a pixel.</summary>
    Down,

    Move,
    Up,

    /// <summary>The wheel turned by so many notches: y is positive away from the player, x to the right.</summary>
    Wheel,

    /// <summary>The pointer left the window. What it holds it keeps.</summary>
    Leave,

    /// <summary>The window lost its focus: what was pressed is let go without a click.</summary>
    Blur,

    /// <summary>The back key went down.</summary>
    Back,

    /// <summary>Enter or the space bar went down.</summary>
    Confirm,
}
