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

    /// <summary>From the sea, nearly flat.</summary>
    public static readonly Weather SideRain = Rain with { Count = 100, Fall = 900, Wind = -1250 };
    public static readonly Weather Pollen = new(30, -10, 26, DrawPollen) { Sway = 40, Height = 820 };
    public static readonly Weather Confetti = new(84, 90, -18, DrawScrap)
    {
        Sway = 30,
        Tumbles = true,
        Tints = [.. Colours("#FF5A7A", "#FFC22E", "#3E9BFF", "#4CC97A", "#9B6BFF")],
    };
    public static readonly Weather Leaves = new(44, 74, -60, DrawLeaf)
    {
        Sway = 44,
        Tumbles = true,
        Tints = [.. Colours("#8FC85A", "#E8C04A", "#F08A3E", "#5FA85A")],
    };
    public static readonly Weather Steam = new(18, -50, 14, DrawSteam)
    {
        Sway = 24,
        Height = 760,
        Size = 3,
        Blinks = true,
    };
    public static readonly Weather Gusts = new(16, 12, -640, DrawGust) { Sway = 20, Height = 900 };
    public static readonly Weather Dust = new(34, 12, -8, DrawMote) { Sway = 36, Height = 800, Blinks = true };
    public static readonly Weather RisingDust = Dust with { Fall = -42, Tints = [.. Colours("#8FE8FF")] };
    public static readonly Weather Sparkles = new(16, 3, 14, DrawSparkle) { Sway = 90, Height = 760, Blinks = true };
    public static readonly Weather Sparks = new(36, -120, 44, DrawSpark) { Sway = 34, Height = 900, Blinks = true };

    /// <summary>How far they swing on their way.</summary>
    public float Sway { get; init; }

    public float Size { get; init; } = 1;

    /// <summary>How high above the battle's lower edge they begin; as a rule above the tallest window.</summary>
    public float Height { get; init; } = 1700;

    /// <summary>They light up and go out.</summary>
    public bool Blinks { get; init; }

    /// <summary>They turn over and over, like paper.</summary>
    public bool Tumbles { get; init; }

    /// <summary>Their colours in turn, if they are drawn in white.</summary>
    public SKColor[] Tints { get; init; } = [SKColors.White];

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
        sheet.Add("gusts", gusts, DrawGusts, 0.4f);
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

    static void DrawPollen(Pen pen)
    {
        new Brush(pen.Canvas).Light(0, 0, 17, Tone.Hex("#FFF6B0").Fade(0.8f), Tone.Hex("#FFE27A").Fade(0));
        pen.Disc(0, 0, 5, Tone.Hex("#FFF3A8"), Look.Mark);
    }

    static void DrawScrap(Pen pen) => pen.Box(-8, -5, 16, 10, 2, SKColors.White, Look.Mark);

    static void DrawLeaf(Pen pen)
    {
        pen.Smooth("-15,0! 0,-9 15,0! 0,9", SKColors.White, Look.Mark);
        pen.Line("M-18 0H8", 2, Tone.Hex("#C8C8C8"));
    }

    static void DrawSteam(Pen pen) =>
        new Brush(pen.Canvas).Light(0, 0, 40, SKColors.White.Fade(0.34f), SKColors.White.Fade(0.2f),
            SKColors.White.Fade(0));

    static void DrawGust(Pen pen) =>
        pen.Line("M-38 4Q-10-8 14 2T34-6Q38-16 28-17T24-8", 3, SKColors.White.Fade(0.6f));

    static void DrawMote(Pen pen) =>
        new Brush(pen.Canvas).Light(0, 0, 9, SKColors.White.Fade(0.9f), SKColors.White.Fade(0.4f),
            SKColors.White.Fade(0));

    static void DrawSparkle(Pen pen)
    {
        new Brush(pen.Canvas).Light(0, 0, 24, Tone.Hex("#BFF2FF").Fade(0.5f), Tone.Hex("#BFF2FF").Fade(0));
        pen.Glint(0, 0, 20);
    }

    static void DrawSpark(Pen pen)
    {
        new Brush(pen.Canvas).Light(0, 0, 20, Tone.Hex("#FF9A2E").Fade(0.6f), Tone.Hex("#FF6A2E").Fade(0));
        pen.Oval(0, 0, 3.5f, 5.5f, Tone.Hex("#FFE08A"), Look.Mark);
    }

    static IEnumerable<SKColor> Colours(params string[] codes) => codes.Select(Tone.Hex);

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
