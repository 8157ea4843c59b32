using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>Heads of robots: a dark visor in which two lights stand for the eyes.</summary>
static class RobotHeads
{
    static readonly SKColor Visor = Tone.Hex("#231B4A");
    static readonly SKColor Light = Tone.Hex("#6CF7E4");
    static readonly Look Glass = new() { Depth = 5, Rim = 3, BackLight = 0.5f };

    public static void Dome(Pen pen, Wearer who)
    {
        if (!who.Headwear.CoversCrown)
        {
            pen.Limb(-18, -104, -26, -128, 4, 3, Palette.Steel, Look.Small);
            pen.Oval(-27, -133, 9, 9, who.Accent, new Look { Depth = 4, Rim = 3, Gloss = 0.6f });
            pen.Glow(-27, -133, 22, who.Accent, 0.6f);
        }
        Shell(pen, who, "-50,-90 -36,-104 30,-108 54,-96 62,-60 58,-18 42,0 -28,2 -48,-12 -54,-50");
        Ear(pen, who);
        pen.Smooth("-6,-70 20,-76 58,-72 63,-50 56,-30 20,-27 -4,-32 -10,-50", Visor, Glass);
        for (int i = 0; i < 4; i++)
            pen.Box(14 + i * 9, -18, 5, 10, 2, Tone.Shade(who.Skin, 1.4f), Look.Mark);
    }

    public static void Features(Pen pen, Wearer who, Expression expression)
    {
        Eye(pen, 12.5f, 13, expression, 1);
        Eye(pen, 44, 12, expression, -1);
    }

    static void Eye(Pen pen, float x, float width, Expression expression, int side)
    {
        const float y = -51.5f;
        float half = width / 2 + 1;
        switch (expression)
        {
            case Expression.Blink:
                pen.Box(x - width / 2 - 1, y - 2, width + 2, 5, 2, Light, Look.Mark);
                break;
            case Expression.Hurt:
                pen.Line($"M{x - half * side} {y - 8}L{x + half * side} {y}L{x - half * side} {y + 8}", 5, Light);
                break;
            case Expression.Happy:
                pen.Line($"M{x - half} {y + 5}Q{x} {y - 12} {x + half} {y + 5}", 5.5f, Light);
                break;
            case Expression.Fierce:
                pen.Inside(Smooth(
                    $"{x - 12 * side},{y - 14}! {x + 12 * side},{y - 2}! {x + 12 * side},20! {x - 12 * side},20!"),
                    () => pen.Mark(Box(x - width / 2, y - 10.5f, width, 21, 6), Light));
                break;
            default:
                pen.Box(x - width / 2, y - 10.5f, width, 21, 6, Light, Look.Mark);
                break;
        }
        pen.Glow(x, y, 22, Light, 0.45f);
    }

    static void Shell(Pen pen, Wearer who, string outline)
    {
        var shell = Smooth(outline, 0.3f);
        pen.Draw(shell, who.Skin, Look.Metal);
        HumanHead.CastHair(pen, who, shell);
    }

    static void Ear(Pen pen, Wearer who)
    {
        pen.Oval(-34, -46, 13, 17, who.Accent, Look.Metal);
        pen.Oval(-33, -45, 5, 7, Tone.Shade(who.Accent), Look.Mark);
    }
}
