using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

public static partial class Kit
{
    static readonly SKColor DarkRed = Tone.Hex("#9E1030");

    /// <summary>The red mark "!": a tap here brings something. x and y are usually an upper right corner.</summary>
    public static Node Mark(this Node parent, float x, float y) => parent.Mark(x, y, out _);

    /// <summary>The same with a number.</summary>
    public static Node Mark(this Node parent, float x, float y, out Label number)
    {
        const float Height = 36;
        var mark = parent.Picture("mark", x, y, Height, Height).Node;
        mark.Name = "mark";
        number = mark.Title(0, 0, 60, 20, "!");
        number.Outline = DarkRed;
        mark.Add(new FitWidth { Text = number, Least = Height, Margin = 20 });
        mark.Add<Nudge>();
        return mark;
    }

    /// <summary>A price cut or a factor on a red star, slightly turned.</summary>
    public static Label Discount(this Node parent, float x, float y, string text = "")
    {
        var burst = parent.Picture("burst", x, y, 100, 100).Node;
        burst.Angle = -10;
        var label = burst.Title(0, 0, 80, 22, text);
        label.Outline = DarkRed;
        return label;
    }

    /// <summary>A red label such as "x10".</summary>
    public static Label Tag(this Node parent, float x, float y, string text = "")
    {
        var label = parent.Picture("tag", x, y, 84, 38).Node.Title(0, 0, 68, 20, text);
        label.Outline = DarkRed;
        return label;
    }

    /// <summary>Somebody sleeps here.</summary>
    public static Node Snore(this Node parent, float x, float y)
    {
        var snore = parent.Box(x, y, 0, 0, "snore");
        foreach (var (letter, size) in new[] { (0, 46), (1, 36), (2, 25) })
            snore.Title(34 * letter, 40 * letter, 60, size, "z").Node.Angle = -8;
        return snore;
    }

    /// <summary>Up to five stars, more in the next colour.</summary>
    public static StarRow Stars(this Node parent, float x, float y, float radius)
    {
        float step = radius * 2.25f;
        var row = parent.Box(x, y, step * StarRow.Length, radius * 2.2f, "stars").Add(new StarRow());
        for (int i = 0; i < StarRow.Length; i++)
        {
            float place = (i - (StarRow.Length - 1) / 2f) * step;
            row.Pictures[i] = row.Node.Picture("star/empty", place, 0, radius * 2.4f, radius * 2.4f);
        }
        return row;
    }

    /// <summary>A hand whose finger tip taps at the point.</summary>
    public static Node Hand(this Node parent, float x, float y, float size = 130)
    {
        var point = parent.Box(x, y, 0, 0, "hand");
        point.Icon("hand", size * 0.27f, -size * 0.37f, size);
        point.Add<Tapping>();
        return point;
    }
}
