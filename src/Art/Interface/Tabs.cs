using Host;
using SkiaSharp;

namespace Art;

/// <summary>Tabs over a page, and the five large ones at the foot of the screen.</summary>
static class Tabs
{
    public static void AddTo(Sheet sheet)
    {
        AddTab(sheet, "tab/chosen", isChosen: true);
        AddTab(sheet, "tab", isChosen: false);
        AddFoot(sheet, "foot/chosen", isChosen: true);
        AddFoot(sheet, "foot", isChosen: false);
        AddFootGround(sheet);
    }

    /// <summary>The chosen tab runs over the line of its page, so that both are one surface.</summary>
    static void AddTab(Sheet sheet, string name, bool isChosen)
    {
        const float Radius = 22;
        const float PageLine = 7;
        var body = SKRect.Create(90, 90);
        var box = new SKRect(-6, -6, 96, isChosen ? 90 + PageLine : 90);
        sheet.Add(name, box, canvas =>
        {
            var brush = new Brush(canvas);
            var tall = body with { Bottom = 140 };
            brush.Ink(tall, Radius);
            if (isChosen)
                brush.Box(tall, Radius, Tone.Hex("#FFE9A8"), Tone.Hex("#FFF3DA"), Palette.Cream, Palette.Cream);
            else
                brush.Box(tall, Radius, Tone.Hex("#8E8AEA"), Tone.Hex("#5A57C8"), Tone.Hex("#4A46AC"),
                    Tone.Hex("#403C9C"));
            tall.Inflate(-3, -3);
            brush.Ring(tall, Radius - 3, 3, SKColors.White.Fade(isChosen ? 0.9f : 0.4f), SKColors.White.Fade(0.08f));
        }, border: 36, body: body);
    }

    static void AddFoot(Sheet sheet, string name, bool isChosen)
    {
        const float Radius = 26;
        var body = SKRect.Create(130, 178);
        var box = new SKRect(-8, -8, 138, 178);
        sheet.Add(name, box, canvas =>
        {
            var brush = new Brush(canvas);
            var tall = body with { Bottom = 230 };
            if (isChosen)
            {
                brush.Ink(tall, Radius, 6);
                brush.Box(tall, Radius, Tone.Hex("#FFE890"), Tone.Hex("#FFB936"), Tone.Hex("#F08A24"));
            }
            else
            {
                brush.Box(tall, Radius, Tone.Hex("#7A76E4"), Tone.Hex("#5652BA"), Tone.Hex("#3E3A92"));
            }
            tall.Inflate(-3, -3);
            brush.Ring(tall, Radius - 3, isChosen ? 4 : 3, SKColors.White.Fade(isChosen ? 0.85f : 0.3f),
                SKColors.White.Fade(0.04f));
        }, border: 44, body: body);
    }

    static void AddFootGround(Sheet sheet)
    {
        var body = SKRect.Create(40, 160);
        var box = body with { Top = -6 };
        sheet.Add("foot/ground", box, canvas =>
        {
            canvas.Clear(Palette.Ink);
            new Brush(canvas).Box(body, 0, Tone.Hex("#3A3688"), Tone.Hex("#25215A"));
        }, border: 12, body: body);
    }
}
