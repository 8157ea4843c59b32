using SkiaSharp;

namespace Art;

/// <summary>Crests that grow on one family only.</summary>
static class GrownCrests
{
    public static void Cherry(Pen pen, SKColor main, SKColor accent)
    {
        pen.Smooth(
            "-44,22! -34,2 -6,-10 26,-4 44,20! 28,34 14,20 0,38 -16,22 -32,34", Palette.OffWhite, Crests.Standard);
        pen.Thick("M2 -26Q10 -50 30 -56", 6, Tone.Hex("#6B8F3A"), Look.Small);
        pen.Oval(0, -18, 20, 19, Tone.Hex("#F0324F"), Crests.Shiny);
        pen.Oval(-7, -25, 5, 4, SKColors.White, Look.Mark);
    }

    public static void SecondCap(Pen pen, SKColor main, SKColor accent)
    {
        pen.Smooth("-24,14! -20,-12! 22,-12! 26,14!", Tone.Mix(Palette.OffWhite, accent, 0.25f), Look.Small);
        pen.Smooth("-62,-6! -50,-32 0,-52 50,-32 62,-4! 0,6", accent, Crests.Shiny);
        pen.Smooth("-15,-38! -13,-60! 13,-60! 15,-38!", Tone.Mix(Palette.OffWhite, accent, 0.25f), Look.Small);
        pen.Smooth("-42,-54! -32,-76 0,-96 32,-76 42,-54! 0,-46", main, Crests.Shiny);
        pen.Oval(0, -96, 9, 9, accent, Crests.Shiny);
    }

    public static void Comb(Pen pen, SKColor main, SKColor accent) => pen.Draw(
        Shapes.Smooth("-26,30! -44,4 -40,-22 -24,-14! -20,-46 2,-50 8,-20! 20,-40 42,-30 34,-2! 52,-4 54,16 30,32!"),
        Tone.Hex("#F0445A"), Crests.Standard);

    internal static void Crystal(Pen pen, float x, float y, float turn, float size, SKColor colour) =>
        pen.At(x, y, turn, () =>
        {
            pen.Smooth("-14,10! -18,-34! -2,-62! 15,-36! 13,10!", colour, Crests.Standard);
            pen.Smooth("-12,6! -15,-33! -3,-42! -2,6!", Tone.Mix(colour, SKColors.White, 0.55f), Look.Mark);
            pen.Smooth("-15,-34! -2,-58! -3,-42!", SKColors.White.Fade(0.8f), Look.Mark);
        }, size);

    public static void Blossom(Pen pen, SKColor main, SKColor accent)
    {
        using var petals = Petal(6, 0, -30, 17);
        pen.Draw(petals, accent, Crests.Standard);
        pen.Oval(0, -8, 13, 12, Palette.Gold, Look.Small);
    }

    public static void Petals(Pen pen, SKColor main, SKColor accent)
    {
        // A ring around the head, whose middle lies below the crown.
        pen.At(0, 58, 0, () =>
        {
            using var back = Petal(11, 14, -80, 19);
            pen.Draw(back, Tone.Shade(accent, 0.45f), Crests.Standard);
            using var front = Petal(11, 30, -74, 18);
            pen.Draw(front, accent, Crests.Standard);
        });
    }

    static SKPath Petal(int count, float turn, float reach, float radius)
    {
        var all = Shapes.Oval(0, -8, 14, 14);
        for (int i = 0; i < count; i++)
            all = all.Join(
                Shapes.Oval(0, reach * 0.66f, radius, -reach * 0.4f).Turned(turn + 360f / count * i).Moved(0, -8));
        return all;
    }

    /// <summary>A hedge that was cut into a bird.</summary>
    public static void Hedge(Pen pen, SKColor main, SKColor accent)
    {
        pen.Limb(0, 24, 0, -10, 9, 8, Tone.Hex("#9A6B4A"), Look.Small);
        using var bird = Shapes.Smooth(
            "-70,-62! -48,-72 -34,-92 -10,-92 2,-74 6,-52 38,-50 74,-82! 84,-50 60,-20 20,-6 -18,-10 -40,-30 -44,-54");
        using var hedge = bird.Moved(0, 12).Furry(17, 6);
        pen.Draw(hedge, accent, MonsterSketch.Skin with { Gloss = 0 });
        pen.Disc(-24, -60, 5, Palette.Ink, Look.Mark);
        pen.Line("M4-22Q22-10 44-22M-14-14Q0-6 12-8", 4, Tone.Shade(accent, 1));
    }

    public static void Flames(Pen pen, SKColor main, SKColor accent)
    {
        pen.Draw(
            Shapes.Smooth(
                "-52,58! -62,22 -46,-14! -38,4! -34,-34 -12,-62! -8,-26! 6,-44 22,-82! 30,-34 34,-16! 44,-34 "
                    + "54,-44! 62,4 56,58!"),
            accent, Crests.Standard);
        pen.Smooth(
            "-34,40! -36,14 -24,-18! -14,6! -2,-14 16,-44! 22,0! 38,-8! 40,40!",
            Tone.Mix(accent, SKColors.White, 0.6f), Look.Mark);
        pen.Glow(0, -10, 84, accent, 0.4f);
    }

    public static void Lure(Pen pen, SKColor main, SKColor accent)
    {
        pen.Thick("M16 16Q14 -58 -46 -46", 8, Tone.Shade(main, 0.4f), Look.Small);
        pen.Oval(-54, -34, 15, 15, accent, Crests.Shiny);
        pen.Glow(-54, -34, 48, accent, 0.7f);
    }

    public static void Anemone(Pen pen, SKColor main, SKColor accent)
    {
        var places = new[]
        {
            (-34, -40f, 34f), (32, 38f, 34f), (-18, -18f, 44f), (18, 18f, 44f), (0, 0f, 50f),
        };
        foreach (var (x, turn, length) in places)
            pen.At(x, 10, turn, () =>
            {
                pen.Limb(0, 10, 0, -length, 9, 6, accent, Look.Small);
                pen.Oval(0, -length - 4, 9, 9, Tone.Mix(accent, SKColors.White, 0.5f), Look.Small);
            });
    }
}
