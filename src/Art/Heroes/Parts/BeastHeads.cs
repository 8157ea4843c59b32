using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>
/// Heads of animals: a skull, ears that lie sideways under a hat, a light muzzle and marks in the fur.
/// </summary>
static class BeastHeads
{
    const string RoundSkull = "-52,-60 -34,-98 8,-108 48,-94 63,-56 57,-20 32,3 4,4 -30,-5 -50,-28";
    const string WideSkull = "-54,-58 -36,-98 8,-108 50,-94 64,-56 62,-18 40,6 6,8 -34,2 -56,-24";

    static readonly Look Fur = new() { Depth = 10, Rim = 5, BackLight = 0.3f };
    static readonly SKColor Pink = Tone.Hex("#FF8FA3");

    public static void Cat(Pen pen, Wearer who)
    {
        Ears(pen, who, "-48,-66! -60,-142! -2,-108!", "18,-106! 56,-144! 60,-80!");
        Skull(pen, who, RoundSkull);
        Cheek(pen, who, "-50,-40! -72,-36! -54,-24! -70,-12! -42,-10! -34,-26");
        Muzzle(pen, who, "8,-26 22,-36 40,-37 60,-33 68,-20 58,-4 34,3 14,-6");
        Nose(pen, "42,-40 54,-43 66,-39 60,-29 54,-26 48,-29", Tone.Hex("#FF6F8A"));
        pen.Line("M-6-24L-30-28M-6-16L-28-12", 3, Palette.OffWhite);
        pen.Line("M-40-92Q-30-88-26-78M-26-104Q-18-98-14-88", 6, Tone.Shade(who.Skin, 0.9f));
    }

    public static void Mouse(Pen pen, Wearer who)
    {
        RoundEars(pen, who, 34);
        Skull(pen, who, RoundSkull);
        Muzzle(pen, who, "10,-26 24,-36 42,-38 64,-32 74,-20 62,-4 36,2 14,-4");
        Nose(pen, "58,-38 74,-38 78,-30 70,-24 60,-28", Pink);
        pen.Line("M4-22L-20-26M4-14L-18-10", 3, Tone.Shade(who.Skin, 0.8f));
    }

    public static void Badger(Pen pen, Wearer who)
    {
        RoundEars(pen, who, 20);
        var skull = Skull(pen, who, WideSkull);
        pen.Inside(skull, () =>
        {
            pen.Smooth("14,-120! 34,-118! 36,-60 42,-34 22,-34 24,-60", Palette.OffWhite, Look.Mark);
            pen.Smooth(
                "-70,-48! -40,-40 -16,-22 0,-16 0,20! -70,20!", Tone.Mix(who.Skin, Palette.OffWhite, 0.75f), Look.Mark);
            pen.Smooth("-22,-116! 12,-118! 22,-60 27,-34 8,-26 -10,-38 -16,-70", who.Hair, Look.Mark);
            pen.Smooth("35,-118! 56,-110! 64,-56 56,-32 43,-34 37,-60", who.Hair, Look.Mark);
        });
        Muzzle(pen, who, "6,-26 22,-36 40,-38 62,-34 76,-20 62,-2 36,4 12,-4");
        Nose(pen, "48,-42 68,-42 72,-33 60,-25 49,-31", Palette.Ink);
    }

    public static void Wolf(Pen pen, Wearer who)
    {
        Ears(pen, who, "-46,-70! -52,-146! -4,-106!", "20,-106! 58,-142! 58,-82!");
        Skull(pen, who, RoundSkull);
        Cheek(pen, who, "-46,-48! -78,-40! -58,-28! -74,-12! -46,-12! -30,-28");
        Muzzle(pen, who, "4,-26 22,-38 42,-40 66,-36 82,-22 66,-2 36,4 10,-4");
        Nose(pen, "58,-44 78,-42 82,-33 70,-26 59,-32", Palette.Ink);
    }

    public static void Bear(Pen pen, Wearer who)
    {
        RoundEars(pen, who, 25);
        Skull(pen, who, WideSkull);
        Muzzle(pen, who, "8,-26 22,-38 42,-40 62,-36 74,-20 62,0 36,6 12,-2");
        Nose(pen, "46,-44 68,-44 72,-34 58,-26 46,-33", Palette.Ink);
    }

    public static void Features(Pen pen, Wearer who, Expression expression)
    {
        FaceArt.Mouth(pen, who.Hero.Face.MouthIn(expression));
        FaceArt.Eyes(pen, who, expression);
        FaceArt.Brows(pen, who, expression);
    }

    static SKPath Skull(Pen pen, Wearer who, string outline)
    {
        var skull = Smooth(outline);
        pen.Draw(skull, who.Skin, Fur);
        HumanHead.CastHair(pen, who, skull);
        return skull;
    }

    /// <summary>Under a hat the ears come out at the side.</summary>
    static void Ears(Pen pen, Wearer who, string near, string far)
    {
        if (who.Headwear.Front != null && who.Headwear.CoversCrown)
        {
            pen.Smooth("-36,-44! -84,-84! -92,-50 -60,-22!", who.Skin, Look.Small);
            pen.Smooth("-48,-46! -78,-72! -80,-52 -58,-34!", Pink, Look.Mark);
            return;
        }
        foreach (string ear in new[] { far, near })
        {
            var shape = Smooth(ear);
            pen.Draw(shape, who.Skin);
            var middle = new SKPoint(shape.Bounds.MidX, shape.Bounds.Bottom - shape.Bounds.Height * 0.3f);
            pen.Mark(shape.Moved(-middle.X, -middle.Y).Scaled(0.55f, 0.62f).Moved(middle.X, middle.Y), Pink);
        }
    }

    static void RoundEars(Pen pen, Wearer who, float radius)
    {
        bool isSide = who.Headwear.CoversCrown;
        if (!isSide)
            RoundEar(pen, who, 52, -98, radius * 0.85f);
        RoundEar(pen, who, isSide ? -62 : -40, isSide ? -54 : -102, isSide ? radius * 0.9f : radius);
    }

    static void RoundEar(Pen pen, Wearer who, float x, float y, float radius)
    {
        pen.Disc(x, y, radius, who.Skin);
        pen.Disc(x + 1, y + 2, radius * 0.6f, Pink, Look.Mark);
    }

    static void Cheek(Pen pen, Wearer who, string outline) =>
        pen.Smooth(outline, Tone.Mix(who.Skin, Palette.OffWhite, 0.6f), new Look { Depth = 5, Rim = 0 });

    static void Muzzle(Pen pen, Wearer who, string outline) =>
        pen.Smooth(outline, Tone.Mix(who.Skin, Palette.OffWhite, 0.72f), new Look { Depth = 6, Rim = 0 });

    static void Nose(Pen pen, string outline, SKColor colour) => pen.Smooth(outline, colour, Look.Small);
}
