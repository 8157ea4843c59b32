using Host;
using SkiaSharp;

namespace Art;

/// <summary>Progress bars, sliders and switches.</summary>
static class Bars
{
    const float Height = 36;
    const float Width = 120;

    static readonly (string Name, SKColor Colour)[] Fills =
    [
        ("green", Palette.Green),
        ("blue", Palette.Blue),
        ("yellow", Tone.Hex("#FFC83D")),
        ("orange", Tone.Hex("#FFA02E")),
        ("red", Palette.Quality[5]),
        ("violet", Palette.Sponsor),
        ("pale", Palette.WarmLight),
    ];

    public static void AddTo(Sheet sheet)
    {
        AddProgress(sheet, [.. Fills.Select(fill => fill.Name)]);
        AddSwitch(sheet, "switch/on", Tone.Hex("#35A53A"), Tone.Hex("#6BE05A"));
        AddSwitch(sheet, "switch/off", Tone.Hex("#6C6890"), Tone.Hex("#9A97BC"));
        sheet.Add("knob", new SKRect(-44, -44, 44, 50), Knob, body: new SKRect(-33, -33, 33, 33));
    }

    /// <summary>A groove, and fillings in these colours.</summary>
    public static void AddProgress(Sheet sheet, params ReadOnlySpan<string> colours)
    {
        Add(sheet, "bar", Groove);
        foreach (string name in colours)
        {
            var colour = Fills.First(fill => fill.Name == name).Colour;
            Add(sheet, $"bar/{name}", brush => Fill(brush, colour));
        }
    }

    static void Add(Sheet sheet, string name, Action<Brush> draw)
    {
        var body = SKRect.Create(Width, Height);
        var box = body;
        box.Inflate(6, 6);
        sheet.Add(name, box, canvas => draw(new Brush(canvas)), border: 6 + Height / 2, body: body, band: true);
    }

    static void Groove(Brush brush)
    {
        var body = SKRect.Create(Width, Height);
        brush.Ink(body, Height / 2, 4);
        brush.Box(body, Height / 2, Tone.Hex("#2B2660"), Tone.Hex("#4E49A0"));
    }

    static void Fill(Brush brush, SKColor colour)
    {
        var body = SKRect.Create(Width, Height);
        brush.Box(body, Height / 2, Tone.Mix(colour, SKColors.White, 0.38f), colour, Tone.Shade(colour, 0.5f));
        brush.Box(new SKRect(Height * 0.36f, Height * 0.15f, Width - Height * 0.36f, Height * 0.36f), Height * 0.105f,
            SKColors.White.Fade(0.5f));
    }

    static void AddSwitch(Sheet sheet, string name, SKColor top, SKColor bottom)
    {
        var body = SKRect.Create(144, 72);
        var box = new SKRect(-8, -8, 152, 84);
        sheet.Add(name, box, canvas =>
        {
            var brush = new Brush(canvas);
            brush.Ink(body, 36, 5, 3);
            brush.Box(body, 36, top, bottom);
        }, body: body);
    }

    static void Knob(SKCanvas canvas)
    {
        var pen = new Pen(canvas) { OuterInk = 5, InnerInk = 0 };
        using var ball = Shapes.Oval(0, 0, 33, 33);
        pen.Compose(() => pen.Draw(ball, Palette.OffWhite, new Look { Depth = 8, Rim = 4 }));
    }
}
