using Host;

namespace Dev;

/// <summary>
/// Reads a page after a change of language and names what a player would stumble over: texts that stayed as they were,
/// and texts that became too small for their place.
/// </summary>
public static class Reader
{
    const float Tolerance = 0.005f;

    /// <param name="isChanged">Whether it is another language than the one in which the page opened.</param>
    public static IEnumerable<string> FaultsIn(Stage stage, bool isChanged)
    {
        foreach (var label in stage.Root.All<Label>(hidden: false))
        {
            if (label.Text == "")
                continue;
            if (isChanged && MarkedTexts.IsMarked(label.Text))
                yield return $"stayed in the old language: {label.Text}";
            else if (label.Shrink && label.Fitted < label.Least - Tolerance)
                yield return $"{label.Fitted:0%} of its size: {label.Text}";
            else if (label.Wrap && IsTooHigh(label))
                yield return $"higher than its place: {label.Text}";
        }
    }

    /// <summary>Whether a paragraph grows out of its box, though that has the height for several lines.</summary>
    static bool IsTooHigh(Label label)
    {
        var (room, size, scale) = (label.Node.Size, label.Size * label.LineHeight, label.Fitted);
        float height = label.PreferredAt(room.X / scale).Y * scale;
        return room.Y >= 2 * size && height > room.Y + size / 2;
    }
}
