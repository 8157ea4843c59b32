using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>A hero in a bright pane, with something to ask.</summary>
static class AskingHero
{
    public static UIRole Asker(this Node window, float y, float width, out Label words)
    {
        const float X = -236;
        var view = window.Pane(0, y, width, 430);
        view.Add(new Image { Sprite = Sprite.White, Colour = Tone.Hex("#2F6FB8") });
        view.Shine(X, -20, 1400, Palette.Sun.WithAlpha(110));
        view.Picture("light", X, -176, 380, 90).Colour = Palette.Night.WithAlpha(120);
        words = view.Speech(170, 70, 396, 220);
        return UIRole.In(view, X, -170, 1.1f);
    }
}
