using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// A moving figure that says something. It is drawn anew when that changes, as it does with the language.
/// </summary>
public sealed class Banner : Component
{
    Figure? figure;
    string? words;

    public required Puppet Puppet { get; init; }
    public required Func<string, Figure> Make { get; init; }

    public void Say(string? text)
    {
        if (text == null || text == words)
            return;
        words = text;
        Backstage.Make(() => Draw(text), drawn => Show(drawn, text));
    }

    Figure Draw(string text)
    {
        var drawn = Make(text);
        Studio.Current.Use(drawn.Sheet);
        return drawn;
    }

    void Show(Figure drawn, string text)
    {
        if (text != words)              // it says something else already
        {
            Studio.Current.Drop(drawn.Sheet);
            return;
        }
        if (figure != null)
            Studio.Current.Drop(figure.Sheet);
        figure = drawn;
        Replace(drawn.Rig);
    }

    /// <summary>Somebody may wait for the end of the movement: it goes on where it was.</summary>
    void Replace(Rig rig)
    {
        var (clip, time) = (Puppet.Playing, Puppet.Time);
        bool isMoving = time < Puppet.LengthOf(clip);
        Puppet.Rig = rig;
        if (!isMoving)
            return;
        Puppet.Play(clip, loop: false, mix: 0);
        Puppet.Time = time;
    }
}
