namespace Marrowfel.UI;

/// <summary>What a button does decides its colour.</summary>
public enum ButtonColour
{
    /// <summary>The thing to do next, gain, done.</summary>
    Green,

    /// <summary>A second choice.</summary>
    Blue,

    /// <summary>An offer, a limit to break, something that runs by itself.</summary>
    Orange,

    /// <summary>A neutral tool.</summary>
    Violet,

    /// <summary>A reward for a video.</summary>
    Sponsor,

    /// <summary>A price in diamonds where others are usual.</summary>
    Diamond,

    /// <summary>Close, danger.</summary>
    Red,

    /// <summary>Not possible now.</summary>
    Grey,
}
