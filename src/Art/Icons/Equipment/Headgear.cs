using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>Helmets for saws, caps with goggles for pistols, hoods for rifles.</summary>
static class Headgear
{
    static readonly SKColor Visor = Tone.Hex("#2B2350");

    public static void Helmet(Pen pen, Tier tier) => pen.Compose(
        () =>
        {
            if (tier.Form >= 2)
                Horns(pen, tier);
            if (tier.Form is 1 or 4)
                pen.Smooth("-14,-70! -22,-98 0,-104 34,-96 62,-70! 20,-78!", tier.Second, Look.Small);
        },
        () =>
        {
            pen.Smooth("-80,26! -80,-26 -44,-74 4,-82 54,-66 80,-20 80,26! 0,34", tier.Main, Large);
            if (tier.HasBand)
                pen.Smooth("-10,-84! 0,-88 12,-84! 16,20! -14,20!", Palette.Gold, Look.Small);
            if (tier.HasCrest)
                Rivets(pen, tier);
        },
        () =>
        {
            pen.Box(-88, 12, 176, 34, 16, tier.Form < 3 ? PaleSteel : Palette.Gold, Shiny);
            pen.Smooth("-58,42! 58,42! 46,74 0,80 -46,74", Visor, Look.Small);
            Eyes(pen, tier, 54);
        });

    static void Horns(Pen pen, Tier tier)
    {
        var horn = tier.Form == 3 ? tier.Second : Palette.OffWhite;
        pen.Smooth("-66,-20! -98,-36 -100,-78! -78,-58 -44,-54!", horn, Look.Small);
        pen.Smooth("66,-20! 98,-36 100,-78! 78,-58 44,-54!", horn, Look.Small);
    }

    static void Rivets(Pen pen, Tier tier)
    {
        pen.Disc(-48, -22, 9, tier.Second, Look.Small);
        pen.Disc(50, -22, 9, tier.Second, Look.Small);
    }

    static void Eyes(Pen pen, Tier tier, float y)
    {
        var light = tier.HasLight ? tier.Light : Tone.Hex("#7CF0FF");
        pen.Box(-34, y, 26, 9, 4, light, Look.Mark);
        pen.Box(10, y, 26, 9, 4, light, Look.Mark);
    }

    public static void Cap(Pen pen, Tier tier) => pen.Compose(
        () =>
        {
            pen.Smooth("-78,30! -82,-24 -42,-72 6,-78 58,-56 76,-8 76,30!", tier.Main, Large);
            if (tier.HasBand)
                pen.Smooth("-79,6! 76,6! 76,30! -78,30!", Palette.Gold, Look.Small);
            if (tier.Form is 1 or 3)
                pen.Disc(4, -80, 13, tier.Second, Look.Small);
            if (tier.Form >= 2)
                pen.Smooth("-76,26! -56,26! -52,72 -70,82 -84,66!", tier.Main, Look.Small);
        },
        () => pen.Smooth("-6,26! 76,18! 104,38 98,54! 40,50 -6,46!",
            tier.Form < 2 ? Tone.Shade(tier.Main, 0.6f) : tier.Second, Large),
        () => Goggles(pen, tier));

    static void Goggles(Pen pen, Tier tier)
    {
        var rim = tier.HasCrest ? Palette.Gold : PaleSteel;
        var glass = tier.HasLight ? tier.Light : Tone.Hex("#5FC8FF");
        pen.Box(-78, -26, 152, 18, 6, Palette.Leather, Look.Small);
        pen.Disc(-20, -18, 27, rim, Look.Small);
        pen.Disc(38, -18, 27, rim, Look.Small);
        pen.Disc(-20, -18, 17, glass, new Look { Depth = 5, Rim = 3, Gloss = 0.8f });
        pen.Disc(38, -18, 17, glass, new Look { Depth = 5, Rim = 3, Gloss = 0.8f });
    }

    public static void Hood(Pen pen, Tier tier) => pen.Compose(
        () =>
        {
            pen.Smooth("-10,-92! 40,-82 74,-40 76,20 60,76! 0,88 -64,76! -78,20 -66,-44", tier.Main, Large);
            if (tier.Form >= 2)
                pen.Smooth("-72,52! 0,66 68,52! 76,84! 0,96 -80,84!", tier.Second, Look.Small);
        },
        () =>
        {
            pen.Smooth("6,-56! 46,-40 56,6 44,50! 6,60 -38,50! -48,6 -34,-40", Visor, Large);
            Eyes(pen, tier, -2);
            if (tier.HasCrest)
                pen.Smooth("-40,20! 6,12 48,20! 42,52! 6,62 -36,52!", tier.Second, Look.Small);
        },
        () =>
        {
            if (tier.HasBand)
                pen.Smooth("4,-78! 18,-62! 4,-44! -10,-62!", Palette.Gold, Look.Small);
            if (tier.Form is 1 or 4)
                pen.Limb(60, -44, 92, -92, 7, 3, Palette.OffWhite, Look.Small);
        });
}
