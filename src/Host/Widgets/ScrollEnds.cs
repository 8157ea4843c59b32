namespace Host;

/// <summary>What becomes of a scrolled content at its ends.</summary>
public enum ScrollEnds
{
    /// <summary>It can be pulled past them, ever harder, and springs back.</summary>
    Elastic,

    /// <summary>It stops there.</summary>
    Clamped,

    /// <summary>It has none: code alone decides where it rests.</summary>
    Free,
}
