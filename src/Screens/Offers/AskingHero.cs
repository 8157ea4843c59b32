using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>Somebody in a bright pane at the head of a window, who has something to say.</summary>
static class AskingHero
{
    /// <summary>Where the speaker stands in the pane.</summary>
    const float X = -236;
    const float Y = -170;

    /// <summary>A hero.</summary>
    public static UIRole Asker(this Node window, float y, float width, out Label words)
    {
        var view = window.SpeakersPane(y, width, 290, out words);
        words.Size = 28;
        return UIRole.In(view, X, Y, 1.1f);
    }

    /// <summary>The same at the head of a window whose height changes.</summary>
    public static UIRole AskerOnTop(this Node window, float width, out Label words) =>
        window.Box(0, -284, 0, 0, "asker").From(0.5f, 1).Asker(0, width, out words);

    /// <summary>A hero or the turret; the window shows one of them.</summary>
    public static (UIRole Hero, TurretFigure Turret) HeroOrTurret(
        this Node window, float y, float width, out Label words)
    {
        var view = window.SpeakersPane(y, width, 220, out words);
        return (UIRole.In(view, X, Y, 1.1f), TurretFigure.In(view, X, Y, 1.1f));
    }

    /// <param name="room">For the words, from the top.</param>
    static Node SpeakersPane(this Node window, float y, float width, float room, out Label words)
    {
        var view = window.BrightPane(y, width, 430, X);
        view.Picture("light", X, Y - 6, 380, 90).Colour = Palette.Night.WithAlpha(120);
        words = view.Speech(170, 180 - room / 2, 396, room);
        return view;
    }
}
