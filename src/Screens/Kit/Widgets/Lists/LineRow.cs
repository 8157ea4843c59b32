namespace Marrowfel.UI;

/// <summary>
/// Equal lines behind one another, measured from the start of a content. It tells which ones an opening shows without
/// looking at each, so a long list scrolls as easily as a short one.
/// </summary>
/// <param name="Start">Where the first line begins.</param>
/// <param name="Length">Of a line.</param>
/// <param name="Pitch">From the beginning of a line to that of the next.</param>
readonly record struct LineRow(float Start, float Length, float Pitch, int Count)
{
    /// <summary>The lines that an opening shows; one that only touches its edge counts.</summary>
    public IndexRange Within(float from, float to) => new(
        Math.Max(0, (int)MathF.Ceiling((from - Length - Start) / Pitch)),
        Math.Min(Count - 1, (int)MathF.Floor((to - Start) / Pitch)));
}
