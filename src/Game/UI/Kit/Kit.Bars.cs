using Brast.UI;
using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    /// <summary>A progress bar: set the <see cref="Image.Fill"/>. Green, blue, yellow, orange, red or violet.</summary>
    public static Image Bar(this Node parent, float x, float y, float width, float height, string colour = "green")
    {
        var groove = parent.Picture("bar", x, y, width, height).Node;
        var fill = groove.Cover("fill").Add(new Image { Sprite = Sprite($"bar/{colour}") });
        return fill;
    }

    /// <summary>The same with a number in its middle.</summary>
    public static Image Bar(
        this Node parent, float x, float y, float width, float height, string colour, out Label text)
    {
        var fill = parent.Bar(x, y, width, height, colour);
        text = fill.Node.Title(0, 0, width - height, TextSize(height * 0.58f));
        return fill;
    }

    /// <summary>A switch says On or Off too, so that colour isn't its only sign.</summary>
    public static Switch Switch(this Node parent, float x, float y)
    {
        var ground = parent.Picture("switch/off", x, y, 144, 72);
        var button = ground.Node.Add(new IButton { isChangeScale = false });
        var text = ground.Node.Title(0, 0, 62, 22);
        var knob = ground.Node.Picture("knob", 0, 1, 66, 66);
        return ground.Node.Add(new Switch { Button = button, Ground = ground, Text = text, Knob = knob.Node });
    }
}
