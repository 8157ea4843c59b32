using Host;

namespace Brast.UI;

/// <summary>
/// Keeps what a node was told to write, and writes it anew when the language changes. For parts of a panel that are
/// filled by a press rather than by <see cref="UIPanel.UpdateText"/>.
/// </summary>
public sealed class Told : Component
{
    public required Action Write { get; set; }
}

public static class Telling
{
    /// <summary>Does it at once, and again after each change of language in which the node is seen.</summary>
    public static void Tell(this Node node, Action write)
    {
        if (node.Get<Told>() is { } told)
            told.Write = write;
        else
            node.Add(new Told { Write = write });
        write();
    }

    public static void Say(this Label label, Func<string?> text) => label.Node.Tell(() => label.Text = text());
}
