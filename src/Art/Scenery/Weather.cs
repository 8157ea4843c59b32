using Host;
using SkiaSharp;

namespace Art;

/// <summary>Small things in the air, in front of any scene: rain, snow, sand, fireflies.</summary>
/// <param name="Count">How many there are on a screen.</param>
/// <param name="Fall">Units in a second, downwards.</param>
/// <param name="Wind">Units in a second, to the right.</param>
/// <param name="Draw">Draws one of them around the origin.</param>
public sealed record Weather(int Count, float Fall, float Wind, Action<Pen> Draw)
{
    const float Reach = 40;

    public static readonly Weather Rain = new(130, 1500, -330, DrawDrop);
    public static readonly Weather Storm = Rain with { Count = 170, Wind = -620, HasThunder = true };
    public static readonly Weather Snow = new(70, 95, -34, DrawFlake) { Sway = 26 };
    public static readonly Weather Sand = new(34, 10, -420, DrawSand) { Sway = 14, Height = 380 };
    public static readonly Weather Fireflies = new(20, -8, 12, DrawFirefly)
    {
        Sway = 46,
        Height = 700,
        Blinks = true,
    };

    /// <summary>How far they swing on their way.</summary>
    public float Sway { get; init; }

    /// <summary>How high above the battle's lower edge they begin; as a rule above the tallest window.</summary>
    public float Height { get; init; } = 1700;

    /// <summary>They light up and go out.</summary>
    public bool Blinks { get; init; }

    /// <summary>Lightning, and gusts that drive leaves along.</summary>
    public bool HasThunder { get; init; }

    public void AddTo(Sheet sheet)
    {
        sheet.Add("flake", new SKRect(-Reach, -Reach, Reach, Reach), canvas => Draw(new Pen(canvas)));
        if (!HasThunder)
            return;
        sheet.Add("bolt", new SKRect(-170, -270, 170, 270), canvas => DrawBolt(new Pen(canvas)));
        sheet.Add("glow", new SKRect(-300, -300, 300, 300), canvas =>
            new Brush(canvas).Light(0, 0, 300, SKColors.White.Fade(0.7f), SKColors.White.Fade(0)), 0.25f);
        var gusts = new SKRect(0, 420, Strip.Width, 1060);
        sheet.Add("gusts", gusts, DrawGusts, 0.8f);
    }

    /// <summary>Along its way, so that it needs no turning.</summary>
    static void DrawDrop(Pen pen)
    {
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, -30), new SKPoint(0, 30), [SKColors.White.Fade(0), SKColors.White.Fade(0.55f)],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        pen.Canvas.DrawRoundRect(new SKRect(-1.6f, -30, 1.6f, 30), 1.6f, 1.6f, paint);
    }

    static void DrawFlake(Pen pen) =>
        new Brush(pen.Canvas).Light(0, 0, 10, SKColors.White, SKColors.White.Fade(0.9f), SKColors.White.Fade(0));

    static void DrawSand(Pen pen) => pen.Line("M-34 0q18-7 34 0t34 0", 3, Tone.Hex("#FFE6BE").Fade(0.5f));

    static void DrawFirefly(Pen pen)
    {
        new Brush(pen.Canvas).Light(0, 0, 26, Tone.Hex("#FFF28A").Fade(0.7f), Tone.Hex("#FFE04A").Fade(0));
        pen.Disc(0, 0, 5, Tone.Hex("#FFFBD0"), Look.Mark);
    }

    static void DrawBolt(Pen pen)
    {
        const string main = "M20-264L-24-130L18-118L-40 20L4 34L-56 250";
        const string branch = "M18-118L72-40L56-20L104 70M-40 20L-92 84L-84 108";
        pen.Tube(main, Tone.Hex("#BFD4FF"), 12);
        pen.Tube(branch, Tone.Hex("#BFD4FF"), 6);
        pen.Line(main, 7, SKColors.White);
    }

    static void DrawGusts(SKCanvas canvas)
    {
        var random = new Random(5);
        var pen = new Pen(canvas);
        for (int i = 0; i < 14; i++)
        {
            float x = 60 + i * 104;
            float y = 460 + random.NextSingle() * 560;
            pen.Line($"M{x - 50} {y}q50-20 100 0", 3, SKColors.White.Fade(0.3f));
            var leaf = Tone.Hex(i % 2 == 0 ? "#7FA85A" : "#C9A04E").Fade(0.85f);
            pen.At(x, y + 20, random.Next(360), () => pen.Smooth("-11,0! 0,-7 11,0! 0,7", leaf, Look.Mark));
        }
    }
}
