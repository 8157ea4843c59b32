using Host;
using OrvaneSDK.Internationalization;

namespace Brast.UI;

/// <summary>
/// Keeps what a node was told to write, and writes it anew when the language changes. For parts of a panel that are
/// filled by a press rather than by <see cref="UIPanel.UpdateText"/>. What is hidden meanwhile follows when it is seen.
/// </summary>
public sealed class Told : Component
{
    Action write = static () => { };
    SystemLanguageExtend? language;

    public void Write(Action text)
    {
        write = text;
        Write();
    }

    public void Write()
    {
        language = I18n.Instance.CurrentLanguageExtend;
        write();
    }

    /// <summary>Whoever shows a node often tells it something new right after, and the old may be past.</summary>
    protected override void Woken()
    {
        if (IsOld)
            Stage.Post(Follow);
    }

    bool IsOld => language is { } told && told != I18n.Instance.CurrentLanguageExtend;

    void Follow()
    {
        if (IsOld && !IsGone && Node.Shown)
            Write();
    }
}

public static class Telling
{
    /// <summary>Does it at once, and again after each change of language.</summary>
    public static void Tell(this Node node, Action write) => (node.Get<Told>() ?? node.Add<Told>()).Write(write);

    public static void Say(this Label label, Func<string?> text) => label.Node.Tell(() => label.Text = text());
}
