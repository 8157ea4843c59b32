namespace Host;

/// <summary>Whether a line may end at a piece of text.</summary>
enum LineBreak
{
    None,

    /// <summary>The piece may begin a new line.</summary>
    Before,

    /// <summary>The piece is a gap, which vanishes at the end of a line.</summary>
    Gap,

    /// <summary>A line ends here in any case.</summary>
    Always,
}
