using SkiaSharp;
using static Art.Shapes;

namespace Art;

public enum HeroMouth
{
    Smile,
    Grin,
    Grim,
    Smirk,
    Ouch,
    Shout,
    Laugh,
}

/// <summary>What is personal in a face; its expressions follow from it.</summary>
/// <param name="Brows">Slope of the brows: high is grim, below 0 is friendly.</param>
public sealed record Face(HeroMouth Mouth, float Brows = 2)
{
    public static readonly Face Calm = new(HeroMouth.Smile);
    public static readonly Face Grin = new(HeroMouth.Grin, -2);
    public static readonly Face Grim = new(HeroMouth.Grim, 7);
    public static readonly Face Smirk = new(HeroMouth.Smirk, 4);
    public static readonly Face Wink = new(HeroMouth.Smile) { Winks = true };
    public static readonly Face Shades = new(HeroMouth.Smirk) { Glasses = FaceArt.Shades };
    public static readonly Face Bearded = new(HeroMouth.Smile, 4) { Beard = FaceArt.FullBeard };

    public bool Winks { get; init; }
    public string Iris { get; init; } = "#5FD4FF";

    /// <summary>Lashes that show at the outer corner.</summary>
    public bool HasLashes { get; init; }

    public PartDrawing? Beard { get; init; }

    /// <summary>They hide the eyes and whatever these do.</summary>
    public PartDrawing? Glasses { get; init; }

    /// <summary>Freckles, scars, plasters.</summary>
    public PartDrawing? Marks { get; init; }

    public HeroMouth MouthIn(Expression expression) => expression switch
    {
        Expression.Hurt => HeroMouth.Ouch,
        Expression.Fierce => HeroMouth.Shout,
        Expression.Happy => HeroMouth.Laugh,
        _ => Mouth,
    };
}

static class FaceArt
{
    const float EyeHeight = -47;
    static readonly SKColor Tongue = Tone.Hex("#FF6B7A");
    static readonly SKColor DarkGlass = Tone.Hex("#2E2A55");

    public static void Eyes(Pen pen, Wearer who, Expression expression)
    {
        Eye(pen, who, 10, 8.5f, 12.5f, expression, isNear: true);
        Eye(pen, who, 44, 7.2f, 12, expression, isNear: false);
    }

    static void Eye(Pen pen, Wearer who, float x, float width, float height, Expression expression, bool isNear)
    {
        var face = who.Hero.Face;
        bool isWink = face.Winks && !isNear && expression == Expression.Rest;
        if (isWink || expression == Expression.Happy)
            pen.Line($"M{x - width} {EyeHeight + 2}Q{x} {EyeHeight - height} {x + width} {EyeHeight + 2}", 5, Palette.Ink);
        else if (expression == Expression.Blink)
            pen.Line($"M{x - width} {EyeHeight}Q{x} {EyeHeight + height * 0.8f} {x + width} {EyeHeight}", 5, Palette.Ink);
        else if (expression == Expression.Hurt)
            Squeezed(pen, x, width, isNear ? 1 : -1);
        else
            Open(pen, face, x, width, height);
    }

    /// <summary>Pressed together: ">" and "&lt;".</summary>
    static void Squeezed(Pen pen, float x, float width, int side)
    {
        float inner = x + width * side;
        float outer = x - width * side;
        pen.Line($"M{outer} {EyeHeight - 8}L{inner} {EyeHeight}L{outer} {EyeHeight + 7}", 5, Palette.Ink);
    }

    static void Open(Pen pen, Face face, float x, float width, float height)
    {
        pen.Oval(x, EyeHeight, width + 3, height + 2.5f, Palette.OffWhite, Look.Mark);
        var iris = Oval(x + 2, EyeHeight + 1, width, height);
        pen.Mark(iris, Palette.Ink);
        pen.Inside(Oval(x + 2, EyeHeight + 1, width - 1.8f, height - 1.8f), () =>
            pen.Mark(Oval(x + 2, EyeHeight + 10, width * 0.85f, height * 0.6f), Tone.Hex(face.Iris).Fade(0.9f)));
        pen.Oval(x - 1, EyeHeight - 6, width * 0.42f, height * 0.32f, SKColors.White, Look.Mark);
        pen.Oval(x + 5, EyeHeight + 6, width * 0.2f, height * 0.15f, SKColors.White.Fade(0.8f), Look.Mark);
        float top = EyeHeight - 5 - height;
        pen.Line($"M{x - width - 4} {EyeHeight - 7}Q{x - 1} {top} {x + width + 4} {EyeHeight - 9}", 4.5f, Palette.Ink);
        if (face.HasLashes)
            pen.Line($"M{x - width - 4} {EyeHeight - 7}L{x - width - 9} {EyeHeight - 11}", 4, Palette.Ink);
    }

    /// <summary>The brows carry the mood: inner ends down is grim.</summary>
    public static void Brows(Pen pen, Wearer who, Expression expression)
    {
        float slope = expression switch
        {
            Expression.Fierce => 14,
            Expression.Hurt => -8,
            Expression.Happy => -4,
            _ => who.Hero.Face.Brows,
        };
        float height = expression == Expression.Happy ? -74 : -70;
        var colour = Tone.Mix(Palette.Ink, who.Hair, 0.25f);
        pen.Line($"M-5 {height - slope * 0.4f}Q8 {height - 6} 22 {height + slope * 0.5f}", 6.5f, colour);
        pen.Line($"M36 {height + slope * 0.5f}Q46 {height - 6} 56 {height - 1 - slope * 0.4f}", 6, colour);
    }

    public static void Mouth(Pen pen, HeroMouth mouth)
    {
        switch (mouth)
        {
            case HeroMouth.Grin:
                OpenMouth(pen, "14,-21! 46,-22! 42,-8 28,-3 18,-10", teeth: 8, tongue: -2);
                break;
            case HeroMouth.Laugh:
                OpenMouth(pen, "12,-23! 48,-24! 44,-4 29,3 16,-7", teeth: 7, tongue: 1);
                break;
            case HeroMouth.Shout:
                OpenMouth(pen, "16,-20 30,-23 45,-20 44,-4 29,0 18,-5", teeth: 6, tongue: 0);
                break;
            case HeroMouth.Ouch:
                OpenMouth(pen, "17,-8 22,-19 32,-20 43,-14 42,-5 30,-7", teeth: 6, tongue: 4);
                break;
            case HeroMouth.Grim:
                pen.Line("M18-13Q30-18 42-12", 4.5f, Palette.Ink);
                break;
            case HeroMouth.Smirk:
                pen.Line("M18-12Q34-9 45-19", 4.5f, Palette.Ink);
                break;
            default:
                pen.Line("M18-15Q32-6 44-17", 4.5f, Palette.Ink);
                break;
        }
    }

    static void OpenMouth(Pen pen, string outline, float teeth, float tongue)
    {
        var mouth = Smooth(outline);
        pen.Mark(mouth, Palette.Ink);
        pen.Inside(mouth, () =>
        {
            pen.Oval(30, tongue, 10, 6, Tongue, Look.Mark);
            pen.Box(8, mouth.Bounds.Top - 3, 44, teeth + 2, 0, Palette.OffWhite, Look.Mark);
        });
    }

    public static void Shades(Pen pen, Wearer who)
    {
        var look = new Look { Depth = 5, Rim = 3, Gloss = 0.5f };
        pen.Line("M-30-56L-6-60M24-58L36-58", 4, Palette.Ink);
        pen.Smooth("-8,-62! 26,-62! 24,-38 6,-34 -6,-44", DarkGlass, look);
        pen.Smooth("34,-62! 62,-62! 58,-42 46,-36 36,-42", DarkGlass, look);
    }

    public static void FullBeard(Pen pen, Wearer who)
    {
        pen.Smooth("-26,-34! -6,-22 12,-24 28,-20 48,-26 60,-34! 58,-2 36,20 8,20 -20,6", who.Hair);
        pen.Line("M2 12Q0 2 4-6M24 14Q24 6 26 0", 3.2f, Tone.Shade(who.Hair, 0.9f).Fade(0.75f));
    }
}
