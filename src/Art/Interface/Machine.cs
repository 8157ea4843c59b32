using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// The slot machine: its cabinet with three openings or a long one, the reels' paper, glass and lights.
/// </summary>
static class Machine
{
    /// <summary>The openings, in units of the cabinet.</summary>
    static readonly SKSize Reel = new(292, 236);
    static readonly SKSize LongReel = new(680, 236);

    public static void AddTo(Sheet sheet)
    {
        AddCabinet(sheet, "machine", canvas => Cabinet(canvas, Tone.Hex("#E23F5C"), 3, Reel));
        AddCabinet(sheet, "machine/long", canvas =>
        {
            Cabinet(canvas, Tone.Hex("#8B3FE0"), 1, LongReel);
            Stars(canvas);
        });
        AddLight(sheet, "machine/light", 30, isOn: true);
        AddLight(sheet, "machine/light off", 16, isOn: false);
        AddReel(sheet, "machine/reel", Reel, Paper);
        AddReel(sheet, "machine/glass", Reel, Glass);
        AddReel(sheet, "machine/win", Reel, Win);
        AddReel(sheet, "machine/long reel", LongReel, (brush, body) => Sideways(brush, body, Paper));
        AddReel(sheet, "machine/long glass", LongReel, (brush, body) =>
        {
            Sideways(brush, body, Shade);
            Gleam(brush, body);
        });
    }

    static void AddCabinet(Sheet sheet, string name, Action<SKCanvas> draw) =>
        sheet.Add(name, new SKRect(0, -20, 1080, 350), draw, body: new SKRect(24, 0, 1056, 322));

    static void AddLight(Sheet sheet, string name, float reach, bool isOn) =>
        sheet.Add(name, new SKRect(-reach, -reach, reach, reach), canvas => Light(canvas, isOn),
            body: new SKRect(-8, -8, 8, 8));

    static void AddReel(Sheet sheet, string name, SKSize size, Action<Brush, SKRect> draw)
    {
        var body = SKRect.Create(size);
        var box = body;
        box.Inflate(8, 8);
        sheet.Add(name, box, canvas => draw(new Brush(canvas), body), body: body);
    }

    static void Cabinet(SKCanvas canvas, SKColor colour, int openings, SKSize opening)
    {
        const float Gap = 14;
        const float Frame = 24;
        float width = openings * (opening.Width + Gap) - Gap;
        float left = 540 - width / 2;
        var pen = new Pen(canvas) { OuterInk = 8, InnerInk = 5 };
        using var back = Shapes.Smooth("28,40! 40,8 540,-4 1040,8 1052,40! 1056,300! 540,316 24,300!", 0.2f);
        using var front = Shapes.Box(left - Frame, 22, width + 2 * Frame, 276, 40);
        pen.Compose(
            () => pen.Draw(back, colour, new Look { Depth = 14, Rim = 7 }),
            () => pen.Draw(front, Tone.Hex("#FFB92E"), new Look { Depth = 11, Rim = 7 }));
        var brush = new Brush(canvas);
        for (int i = 0; i < openings; i++)
            brush.Ink(SKRect.Create(left + i * (opening.Width + Gap), 42, opening.Width, opening.Height), 22, 6, 0);
    }

    /// <summary>At both sides of the long opening: this machine is for legends.</summary>
    static void Stars(SKCanvas canvas)
    {
        var pen = new Pen(canvas) { OuterInk = 5, InnerInk = 0 };
        foreach (int side in new[] { -1, 1 })
            foreach (var (x, y, size) in new[] { (420, 84, 24), (424, 162, 38), (420, 240, 24) })
                pen.Compose(() => pen.Star(540 + side * x, y, size, size * 0.48f, Palette.Gold, Look.Small));
    }

    static void Light(SKCanvas canvas, bool isOn)
    {
        var pen = new Pen(canvas) { OuterInk = 4, InnerInk = 0 };
        using var lamp = Shapes.Oval(0, 0, 8, 8);
        pen.Compose(() => pen.Draw(lamp, isOn ? Tone.Hex("#FFF3A0") : Tone.Hex("#FF9A5A"), Look.Small));
        if (isOn)
            pen.Glow(0, 0, 28, Tone.Hex("#FFE36A"), 0.6f);
    }

    static void Paper(Brush brush, SKRect body) => brush.Box(body, 22,
        Tone.Hex("#C9B8DA"), Tone.Hex("#FFF8EA"), SKColors.White, Tone.Hex("#FFF8EA"), Tone.Hex("#C9B8DA"));

    /// <summary>Lies over the symbols: the reels bend away above and below.</summary>
    static void Glass(Brush brush, SKRect body)
    {
        Shade(brush, body);
        Gleam(brush, body);
    }

    static void Shade(Brush brush, SKRect body) => brush.Box(body, 22,
        Palette.Ink.Fade(0.72f), Palette.Ink.Fade(0.06f), Palette.Ink.Fade(0), Palette.Ink.Fade(0),
        Palette.Ink.Fade(0.04f), Palette.Ink.Fade(0.62f));

    static void Gleam(Brush brush, SKRect body)
    {
        using var gleam = Shapes.Svg("M40-20L120-20L20 260L-60 260Z");
        brush.Inside(body, 22, () => brush.Shape(gleam, SKColors.White.Fade(0.28f), SKColors.White.Fade(0.05f)));
    }

    static void Win(Brush brush, SKRect body) =>
        brush.Ring(body, 22, 9, Tone.Hex("#FFF3A0"), Tone.Hex("#FFD23A"), Tone.Hex("#FFB02E"));

    /// <summary>What changes from top to bottom changes from right to left.</summary>
    static void Sideways(Brush brush, SKRect body, Action<Brush, SKRect> draw)
    {
        brush.Canvas.Save();
        brush.Canvas.RotateDegrees(90);
        draw(brush, new SKRect(body.Top, -body.Right, body.Bottom, -body.Left));
        brush.Canvas.Restore();
    }
}
