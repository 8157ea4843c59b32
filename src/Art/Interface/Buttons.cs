using Host;
using SkiaSharp;

namespace Art;

/// <summary>Buttons in the colours of what they do. They keep their proportions at every height.</summary>
static class Buttons
{
    /// <summary>The height at which a button is drawn; the large face has finer proportions for big buttons.</summary>
    const float Small = 96;
    const float Large = 148;

    static readonly (string Name, SKColor Colour)[] Colours =
    [
        ("green", Palette.Green),
        ("blue", Palette.Blue),
        ("orange", Palette.Orange),
        ("violet", Palette.Violet),
        ("sponsor", Palette.Sponsor),
        ("diamond", Palette.Diamond),
        ("red", Palette.Red),
        ("grey", Palette.Grey),
    ];

    public static void AddTo(Sheet sheet)
    {
        foreach (var (name, colour) in Colours)
        {
            Add(sheet, $"button/{name}", Small, colour);
            Add(sheet, $"button/{name} large", Large, colour);
        }
    }

    static void Add(Sheet sheet, string name, float height, SKColor colour)
    {
        var button = Add(sheet, name, height, colour, isPressed: false);
        Interface.PressedFaces.Add(button, Add(sheet, $"{name} pressed", height, colour, isPressed: true));
        Interface.Outlines.Add(button, TextInk(colour));
    }

    /// <summary>The dark shade of a button's colour that outlines its text.</summary>
    public static SKColor TextInk(SKColor colour) => Tone.Mix(Tone.Shade(colour, 1.6f), Palette.Ink, 0.45f);

    static Sprite Add(Sheet sheet, string name, float height, SKColor colour, bool isPressed)
    {
        const float Overhang = 14;
        float width = height * 1.2f;
        var body = SKRect.Create(width, height);
        var box = new SKRect(-Overhang, -Overhang, width + Overhang, height + 2 * Overhang);
        return sheet.Add(name, box, canvas => Draw(new Brush(canvas), body, colour, isPressed),
            border: height * 0.4f + Overhang, body: body, band: true);
    }

    public static void Draw(Brush brush, SKRect body, SKColor colour, bool isPressed = false)
    {
        float height = body.Height;
        float radius = height * 0.32f;
        float lip = isPressed ? 3 : height * 0.1f;
        if (isPressed)
            body.Top += height * 0.07f;
        brush.Shadow(body, radius, 8);
        brush.Ink(body, radius);
        brush.Box(body, radius, Tone.Mix(Tone.Shade(colour, 1.2f), Palette.Ink, 0.15f));

        var face = body;
        face.Bottom -= lip;
        brush.Box(face, radius, Tone.Lit(colour, 1.05f), colour, Tone.Shade(colour, 0.22f));
        brush.Inside(face, radius, () => Sheen(brush, face));
        face.Inflate(-3, -3);
        brush.Ring(face, radius - 3, MathF.Max(3, height * 0.035f),
            SKColors.White.Fade(0.9f), SKColors.White.Fade(0.12f), SKColors.White.Fade(0));
    }

    /// <summary>The bright upper part with its slightly bent lower edge.</summary>
    static void Sheen(Brush brush, SKRect face)
    {
        float edge = face.Top + face.Height * 0.42f;
        using var band = Shapes.Svg(FormattableString.Invariant(
            $"M{face.Left} {face.Top}L{face.Right} {face.Top}L{face.Right} {edge}L{face.Left} {edge}Z"));
        brush.Shape(band, SKColors.White.Fade(0.32f), SKColors.White.Fade(0.16f));
    }
}
