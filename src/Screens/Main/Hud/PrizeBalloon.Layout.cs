using Art;
using Host;

namespace Marrowfel.UI;

partial class PrizeBalloon
{
    /// <summary>Crosses the sky around this place.</summary>
    public static PrizeBalloon In(Node parent, float x, float y)
    {
        var button = parent.Box(x, y, 200, 240, "prize").Add(new Veil()).Pressable();
        var balloon = button.Node;
        balloon.Add(new Drifting { Width = 460, Height = 40 });
        balloon.Active = false;
        var figure = balloon.Effect(PrizeEffects.Make, 0, 0, 0.8f);
        return balloon.Add(new PrizeBalloon { Button = button, Figure = figure });
    }
}
