namespace Art;

/// <summary>What flies out of a hit beside the flash that all share: notes, peas, snow.</summary>
/// <param name="Draw">One piece, around its middle and about 40 units wide.</param>
/// <param name="Colour">Of the splash behind the pieces.</param>
public sealed record Strike(Action<Pen> Draw, string Colour)
{
    public int Count { get; init; } = 6;

    /// <summary>How far the pieces sink while they fly; below 0 they rise.</summary>
    public float Fall { get; init; } = 140;
}
