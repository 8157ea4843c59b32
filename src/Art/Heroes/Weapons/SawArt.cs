using SkiaSharp;
using static Art.Shapes;

namespace Art;

/// <summary>Weapons for close fights, held with both hands.</summary>
static class SawArt
{
    static readonly SKColor Blade = Tone.Hex("#C9D3E6");
    static readonly Look Housing = new() { Depth = 8, Rim = 5, Gloss = 0.5f };

    public static void Chain(Pen pen, Wearer who)
    {
        Bar(pen, who, 104);
        Engine(pen, who);
    }

    /// <summary>Patched together, with a shark's grin painted on it.</summary>
    public static void Shark(Pen pen, Wearer who)
    {
        Bar(pen, who, 104);
        pen.Limb(-16, -18, -30, -36, 6, 8, Palette.Gunmetal, Look.Small);
        pen.Smooth("-28,-14 -10,-26 30,-28 46,-15 46,16 26,28 -16,26 -30,10", who.Accent, Housing);
        pen.Limb(10, -32, 34, -27, 6, 6, Palette.Gunmetal, Look.Small);
        using var jaw = Smooth("4,6! 46,-6! 46,16 28,26 10,18");
        pen.Mark(jaw, Palette.Ink);
        pen.Inside(jaw, () =>
        {
            pen.Smooth("2,6! 46,-7! 41,8! 34,-1! 28,11! 21,3! 14,14! 9,6!", Palette.OffWhite, Look.Mark);
            pen.Smooth("14,26! 20,15! 27,24! 34,12! 40,22! 46,26!", Palette.OffWhite, Look.Mark);
        });
        pen.Oval(26, -11, 8, 7, Palette.OffWhite, Look.Mark);
        pen.Disc(28, -10, 3.5f, Palette.Ink, Look.Mark);
        pen.Line("M17-17L34-14", 4, Palette.Ink);
    }

    /// <summary>A longer bar with energy in its slot and an exhaust.</summary>
    public static void Long(Pen pen, Wearer who)
    {
        Bar(pen, who, 118);
        pen.Box(44, -3, 62, 6, 3, who.Energy, Look.Mark);
        pen.Glow(80, 0, 44, who.Energy, 0.35f);
        pen.Limb(-18, -18, -34, -34, 6, 8, Palette.Gunmetal, Look.Small);
        Engine(pen, who);
    }

    /// <summary>An engine with a fork for the disc.</summary>
    public static void Fork(Pen pen, Wearer who)
    {
        pen.Limb(20, -10, 92, -10, 9, 8, Palette.Gunmetal, Look.Small);
        pen.Limb(20, 10, 92, 10, 9, 8, Palette.Gunmetal, Look.Small);
        pen.Smooth("-28,-14 -10,-26 26,-28 44,-14 44,16 26,28 -16,26 -30,10", who.Accent, Housing);
        pen.Limb(12, -32, 36, -26, 6, 6, Palette.Gunmetal, Look.Small);
    }

    /// <summary>Drawn around its hub.</summary>
    public static void Disc(Pen pen, Wearer who)
    {
        using var teeth = Star(0, 0, 45, 35, 18);
        pen.Draw(teeth, Blade, new Look { Depth = 5, Rim = 3 });
        pen.Disc(0, 0, 24, who.Energy, Look.Mark);
        pen.Disc(0, 0, 17, Palette.Steel, Look.Mark);
        pen.Disc(0, 0, 6, Palette.Ink, Look.Mark);
        pen.Glow(0, 0, 46, who.Energy, 0.45f);
    }

    static void Bar(Pen pen, Wearer who, float length)
    {
        pen.Draw(Teeth(length), Blade, new Look { Depth = 4, Rim = 2 });
        var bar = Smooth($"26,-13! {length - 4},-13 {length + 11},0 {length - 4},13 26,13!");
        pen.Draw(bar, Palette.Steel, new Look { Depth = 6, Rim = 3, Gloss = 0.4f });
        pen.Box(44, -4, length - 58, 8, 4, Palette.Ink.Fade(0.55f), Look.Mark);
    }

    static SKPath Teeth(float length)
    {
        const float step = 13;
        using var path = new SKPathBuilder();
        path.MoveTo(26, -17);
        for (float x = 26; x < length; x += step)
        {
            path.LineTo(x + 4, -27);
            path.LineTo(x + step, -17);
        }
        path.LineTo(length + 22, 0);
        for (float x = length; x > 26; x -= step)
        {
            path.LineTo(x - 4, 27);
            path.LineTo(x - step, 17);
        }
        path.Close();
        return path.Detach();
    }

    static void Engine(Pen pen, Wearer who)
    {
        pen.Smooth("-26,-14 -10,-24 30,-26 42,-14 42,16 24,26 -16,24 -28,10", who.Accent, Housing);
        var slit = Tone.Shade(who.Accent, 1.2f);
        pen.Box(-2, -8, 28, 6, 3, slit, Look.Mark);
        pen.Box(-2, 5, 28, 6, 3, slit, Look.Mark);
        pen.Limb(14, -30, 36, -24, 6, 6, Palette.Gunmetal, Look.Small);
    }
}
