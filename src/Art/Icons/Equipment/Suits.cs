using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>Plate armour for saws, vests for pistols, long coats for rifles.</summary>
static class Suits
{
    public static void Armour(Pen pen, Tier tier) => pen.Compose(
        () =>
        {
            pen.Smooth("-46,38! 46,38! 60,80! 22,90! 0,76! -22,90! -60,80!", tier.Second, Large);
            pen.Smooth("-52,-60! -22,-74 0,-62 22,-74 52,-60! 62,-10 50,48! 0,58 -50,48! -62,-10", tier.Main, Large);
            pen.Line("M-46 22Q0 34 46 22", 5, Tone.Shade(tier.Main, 1.1f));
        },
        () =>
        {
            var plate = Tone.Mix(tier.Main, SKColors.White, 0.3f);
            pen.Smooth("-44,-46! -4,-50! -4,4! -30,8 -50,-12", plate, Look.Small);
            pen.Smooth("44,-46! 4,-50! 4,4! 30,8 50,-12", plate, Look.Small);
            pen.Box(-50, 36, 100, 17, 7, tier.HasBand ? Palette.Gold : Palette.Leather, Look.Small);
            Heart(pen, tier, 0, -16);
        },
        () =>
        {
            Shoulder(pen, tier, -1);
            Shoulder(pen, tier, 1);
        });

    static void Shoulder(Pen pen, Tier tier, int side)
    {
        if (tier.HasCrest || tier.Form >= 3)
            pen.SoftSvg($"M{side * 66}-66L{side * 90}-96L{side * 88}-54Z", 2, Palette.OffWhite, Look.Small);
        using var plate = Shapes.Smooth("38,-74! 76,-70 98,-34! 94,-6! 64,-12 42,-38!").Scaled(side, 1);
        using var rim = Shapes.Smooth("60,-30! 98,-26! 94,-4! 62,-10!").Scaled(side, 1);
        pen.Draw(plate, tier.Form == 0 ? PaleSteel : tier.Second, Look.Metal);
        pen.Draw(rim, tier.Main, Look.Small);
    }

    /// <summary>The lamp on the chest: it shines at the last tier of a form.</summary>
    static void Heart(Pen pen, Tier tier, float x, float y)
    {
        pen.Disc(x, y, 15, tier.HasLight ? tier.Light : tier.Second, new Look { Depth = 5, Rim = 3, Gloss = 0.8f });
        if (tier.HasLight)
            pen.Glow(x, y, 40, tier.Light, 0.5f);
    }

    public static void Vest(Pen pen, Tier tier) => pen.Compose(
        () =>
        {
            pen.Smooth("-66,-58! -30,-82! -20,-56 20,-56 30,-82! 66,-58! 54,-14 62,72! 0,82 -62,72! -54,-14",
                tier.Main, Large);
            pen.Line("M0-54L0 74", 5, Tone.Shade(tier.Main, 1.1f));
        },
        () =>
        {
            Pocket(pen, tier, -46);
            Pocket(pen, tier, 12);
            if (tier.Form >= 2)
                pen.Smooth("-66,-58! -30,-82! -24,-62 -52,-34!", tier.Second, Look.Small);
            if (tier.Form >= 3)
                pen.Smooth("66,-58! 30,-82! 24,-62 52,-34!", tier.Second, Look.Small);
        },
        () =>
        {
            pen.Box(-60, 36, 120, 20, 8, Palette.Leather, Look.Small);
            pen.Box(-14, 31, 28, 30, 6, tier.HasBand ? Palette.Gold : PaleSteel, Look.Small);
            if (tier.HasCrest)
                pen.Star(30, -36, 17, 8, Palette.Gold, Look.Small);
            if (tier.HasLight)
                pen.Glow(0, 46, 46, tier.Light, 0.6f);
        });

    static void Pocket(Pen pen, Tier tier, float x)
    {
        pen.Box(x, -12, 34, 34, 8, Tone.Mix(tier.Main, SKColors.White, 0.28f), Look.Small);
        pen.Box(x - 2, -16, 38, 13, 5, tier.Second, Look.Small);
    }

    public static void Coat(Pen pen, Tier tier) => pen.Compose(
        () =>
        {
            pen.Smooth("-44,-66! -78,-30 -92,36! -64,46! -48,0!", tier.Main, Large);
            pen.Smooth("44,-66! 78,-30 92,36! 64,46! 48,0!", tier.Main, Large);
        },
        () => pen.Smooth("-46,-70! 0,-78 46,-70! 52,-10 66,84! 10,90! 0,50! -10,90! -66,84! -52,-10", tier.Main, Large),
        () =>
        {
            pen.Smooth("-46,-70! -20,-84 0,-66! -6,-20! -30,-36!", tier.Second, Look.Small);
            pen.Smooth("46,-70! 20,-84 0,-66! 6,-20! 30,-36!", tier.Second, Look.Small);
            pen.Box(-52, 6, 104, 17, 7, Palette.Leather, Look.Small);
            pen.Box(-12, 1, 24, 27, 6, tier.HasBand ? Palette.Gold : PaleSteel, Look.Small);
            if (tier.HasCrest)
                pen.Line("M-58 70L-22 76M58 70L22 76", 8, Palette.Gold);
            if (tier.Form >= 3)
                pen.Line("M-40-14L40 0", 9, tier.Second);
            if (tier.HasLight)
                pen.Glow(0, 14, 46, tier.Light, 0.6f);
        });
}
