using System.Numerics;
using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

public static partial class Kit
{
    /// <summary>White letters with an outline: titles, numbers and everything that stands on pictures.</summary>
    public static Label Title(
        this Node parent, float x, float y, float width, float size, string text = "", Side side = Side.Middle) =>
        parent.Box(x, y, width, size * LineRoom, "text").Add(new Label
        {
            Face = Interface.Faces.Title(size),
            Size = size,
            Across = side,
            Text = text,
        });

    /// <summary>Bold dark letters on light ground: names of rows, amounts.</summary>
    public static Label Heading(
        this Node parent, float x, float y, float width, float size, string text = "", Side side = Side.Start)
    {
        var label = parent.Title(x, y, width, size, text, side);
        label.Outline = SKColors.Transparent;
        label.Colour = Palette.Text;
        return label;
    }

    /// <summary>Plain letters on light ground.</summary>
    public static Label Text(
        this Node parent, float x, float y, float width, float size, string text = "", Side side = Side.Start) =>
        parent.Box(x, y, width, size * LineRoom, "text").Add(new Label
        {
            Face = Interface.Faces.Text,
            Size = size,
            Across = side,
            Text = text,
            Colour = Palette.SoftText,
            Outline = SKColors.Transparent,
        });

    /// <summary>Plain letters in as many lines as the box needs, from its top.</summary>
    public static Label Paragraph(
        this Node parent, float x, float y, float width, float height, float size, string text = "",
        Side side = Side.Start)
    {
        var label = parent.Text(x, y, width, size, text, side);
        label.Node.Size = new(width, height);
        label.Up = Side.Start;
        label.Wrap = true;
        return label;
    }

    /// <summary>Gives a text that may be long the height for a second line. A short one stays where it is.</summary>
    /// <param name="up">Where the short one stands in that height.</param>
    public static Label Tall(this Label text, float height, Side up = Side.Middle)
    {
        float spare = height - text.Size * text.LineHeight;
        text.Up = up;
        text.Node.Size = text.Node.Size with { Y = height };
        text.Node.Anchored += new Vector2(0, up.Before(spare) - spare / 2);
        return text;
    }

    /// <summary>Enough for accents and descenders.</summary>
    const float LineRoom = 1.6f;

    static readonly float[] TextSizes = [18, 20, 22, 25, 28, 32, 36, 40, 46, 56, 74, 130];

    /// <summary>All texts use one scale of sizes.</summary>
    static float TextSize(float wanted) => TextSizes.MinBy(size => MathF.Abs(size - wanted));
}
