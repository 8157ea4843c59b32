using SkiaSharp;
using static Art.Shapes;

namespace Art;

static class HumanHead
{
    static readonly SKColor Blush = Tone.Hex("#FF6B7A").Fade(0.28f);

    public static void Draw(Pen pen, Wearer who, string outline)
    {
        var face = who.Hero.Face;
        using var skull = Smooth(outline);
        pen.Draw(skull, who.Skin, who.SkinLook with { Depth = 10, Rim = 5 });
        CastHair(pen, who, skull, who.SkinLook.Shadow);
        if (!who.Hero.Hair.CoversEars)
            Ear(pen, who);
        pen.Oval(-2, -26, 11, 6, Blush, Look.Mark);
        pen.Oval(50, -26, 7, 6, Blush, Look.Mark);
        face.Marks?.Invoke(pen, who);
        pen.Line("M33-34Q39-32 35-28", 3.6f, Tone.Shade(who.Skin, 1.15f));
        face.Beard?.Invoke(pen, who);
        face.Shades?.Invoke(pen, who);
    }

    static void Ear(Pen pen, Wearer who)
    {
        if (who.Hero.Face.HasPointedEars)
            pen.Smooth("-22,-52 -44,-62 -70,-72! -56,-46 -34,-28 -20,-34", who.Skin, who.SkinLook);
        else
            pen.Oval(-30, -42, 11, 14, who.Skin, who.SkinLook);
        pen.Line("M-27-50Q-20-44-27-36", 3.5f, Tone.Shade(who.Skin, 0.9f));
    }

    public static void Features(Pen pen, Wearer who, Expression expression)
    {
        FaceArt.Mouth(pen, who.Hero.Face.MouthIn(expression));
        FaceArt.Eyes(pen, who, expression);
        FaceArt.Brows(pen, who, expression);
    }

    /// <summary>Hair and hats throw a shadow on the forehead; it ties them to the head.</summary>
    public static void CastHair(Pen pen, Wearer who, SKPath skull, SKColor? shade = null)
    {
        pen.Cast(skull, 5, 9, (shade ?? Tone.Shade(who.Skin)).Fade(0.7f), caster =>
        {
            who.HairFront?.Invoke(caster, who);
            who.Headwear.Front?.Invoke(caster, who);
        });
    }
}
