using Host;
using SkiaSharp;

namespace Art;

/// <summary>The way through a chapter: a line with a dot for each stage, and the boss at its end.</summary>
static class StageSigns
{
    const float Radius = 14;

    static readonly SKColor Done = Tone.Hex("#FFC83D");
    static readonly SKColor Ahead = Tone.Hex("#7772C0");
    static readonly SKColor Danger = Tone.Hex("#E2334F");

    public static void AddTo(Sheet sheet)
    {
        AddWay(sheet, "stage/way", Tone.Hex("#57529E"));
        AddWay(sheet, "stage/way done", Done);
        AddDot(sheet, "stage/done", Radius, Done);
        AddDot(sheet, "stage/ahead", Radius, Ahead);
        AddDot(sheet, "stage/now", 22, SKColors.White);
        AddDot(sheet, "stage/boss", 33, Danger);
        AddElite(sheet, "stage/elite done", Done);
        AddElite(sheet, "stage/elite ahead", Tone.Hex("#FF7A4A"));
    }

    static void AddWay(Sheet sheet, string name, SKColor colour)
    {
        var body = SKRect.Create(40, 10);
        var box = body;
        box.Inflate(8, 8);
        sheet.Add(name, box, canvas =>
        {
            var brush = new Brush(canvas);
            brush.Ink(body, 5, 5);
            brush.Box(body, 5, Tone.Lit(colour, 0.25f), colour);
        }, density: 1.2f, border: 13, body: body, band: true);
    }

    static void AddDot(Sheet sheet, string name, float radius, SKColor colour) =>
        Add(sheet, name, radius, pen => pen.Oval(0, 0, radius, radius, colour, Shading(radius)));

    /// <summary>A stage with an elite monster stands on its corner.</summary>
    static void AddElite(Sheet sheet, string name, SKColor colour) => Add(sheet, name, Radius, pen =>
        pen.At(0, 0, 45, () => pen.Box(-Radius, -Radius, 2 * Radius, 2 * Radius, 6, colour, Shading(Radius))));

    static void Add(Sheet sheet, string name, float radius, Action<Pen> draw)
    {
        float room = radius + 14;
        sheet.Add(name, new SKRect(-room, -room, room, room), canvas =>
        {
            var pen = new Pen(canvas) { OuterInk = 5, InnerInk = 3 };
            pen.Compose(() => draw(pen));
        }, density: 1.2f, body: new SKRect(-radius, -radius, radius, radius));
    }

    static Look Shading(float radius) => new() { Depth = radius * 0.25f, Rim = radius * 0.18f, BackLight = 0 };
}
