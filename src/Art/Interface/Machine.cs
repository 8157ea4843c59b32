using Host;
using SkiaSharp;

namespace Art;

/// <summary>The slot machine: its cabinet with three openings, the reels' paper, glass and lights.</summary>
static class Machine
{
    /// <summary>The openings, in units of the cabinet.</summary>
    const float ReelWidth = 292;
    const float ReelHeight = 236;

    public static void AddTo(Sheet sheet)
    {
        sheet.Add("machine", new SKRect(0, -20, 1080, 350), Cabinet, body: new SKRect(24, 0, 1056, 322));
        var lamp = new SKRect(-8, -8, 8, 8);
        sheet.Add("machine/light", new SKRect(-30, -30, 30, 30), canvas => Light(canvas, isOn: true), body: lamp);
        sheet.Add("machine/light off", new SKRect(-16, -16, 16, 16), canvas => Light(canvas, isOn: false), body: lamp);
        AddReel(sheet, "machine/reel", Paper);
        AddReel(sheet, "machine/glass", Glass);
        AddReel(sheet, "machine/win", Win);
    }

    static void AddReel(Sheet sheet, string name, Action<Brush> draw)
    {
        var body = SKRect.Create(ReelWidth, ReelHeight);
        var box = body;
        box.Inflate(8, 8);
        sheet.Add(name, box, canvas => draw(new Brush(canvas)), body: body);
    }

    static void Cabinet(SKCanvas canvas)
    {
        var pen = new Pen(canvas) { OuterInk = 8, InnerInk = 5 };
        using var back = Shapes.Smooth("28,40! 40,8 540,-4 1040,8 1052,40! 1056,300! 540,316 24,300!", 0.2f);
        using var front = Shapes.Box(64, 22, 952, 276, 40);
        pen.Compose(
            () => pen.Draw(back, Tone.Hex("#E23F5C"), new Look { Depth = 14, Rim = 7 }),
            () => pen.Draw(front, Tone.Hex("#FFB92E"), new Look { Depth = 11, Rim = 7 }));
        var brush = new Brush(canvas);
        for (int i = 0; i < 3; i++)
        {
            var opening = SKRect.Create(88 + i * 306, 42, ReelWidth, ReelHeight);
            brush.Ink(opening, 22, 6, 0);
        }
    }

    static void Light(SKCanvas canvas, bool isOn)
    {
        var pen = new Pen(canvas) { OuterInk = 4, InnerInk = 0 };
        using var lamp = Shapes.Oval(0, 0, 8, 8);
        pen.Compose(() => pen.Draw(lamp, isOn ? Tone.Hex("#FFF3A0") : Tone.Hex("#FF9A5A"), Look.Small));
        if (isOn)
            pen.Glow(0, 0, 28, Tone.Hex("#FFE36A"), 0.6f);
    }

    static void Paper(Brush brush) => brush.Box(SKRect.Create(ReelWidth, ReelHeight), 22,
        Tone.Hex("#C9B8DA"), Tone.Hex("#FFF8EA"), SKColors.White, Tone.Hex("#FFF8EA"), Tone.Hex("#C9B8DA"));

    /// <summary>Lies over the symbols: the reels bend away above and below.</summary>
    static void Glass(Brush brush)
    {
        var body = SKRect.Create(ReelWidth, ReelHeight);
        brush.Box(body, 22, Palette.Ink.Fade(0.72f), Palette.Ink.Fade(0.06f), Palette.Ink.Fade(0), Palette.Ink.Fade(0),
            Palette.Ink.Fade(0.04f), Palette.Ink.Fade(0.62f));
        using var gleam = Shapes.Svg("M40-20L120-20L20 260L-60 260Z");
        brush.Inside(body, 22, () => brush.Shape(gleam, SKColors.White.Fade(0.28f), SKColors.White.Fade(0.05f)));
    }

    static void Win(Brush brush)
    {
        var body = SKRect.Create(ReelWidth, ReelHeight);
        brush.Ring(body, 22, 9, Tone.Hex("#FFF3A0"), Tone.Hex("#FFD23A"), Tone.Hex("#FFB02E"));
    }
}
