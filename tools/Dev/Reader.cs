using Host;

namespace Dev;

/// <summary>
/// Reads a page after a change of language and names what a player would stumble over: texts that stayed as they were,
/// and texts that became too small for their place.
/// </summary>
public static class Reader
{
    const float Tolerance = 0.005f;

    public static IEnumerable<string> FaultsIn(Stage stage)
    {
        foreach (var label in stage.Root.All<Label>(hidden: false))
        {
            if (label.Text == "")
                continue;
            if (MarkedTexts.IsMarked(label.Text))
                yield return $"stayed in the old language: {label.Text}";
            else if (label.Shrink && label.Fitted < label.Least - Tolerance)
                yield return $"{label.Fitted:0%} of its size: {label.Text}";
        }
    }
}
