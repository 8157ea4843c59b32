using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>What makes a hero strong.</summary>
static class Attributes
{
    public static readonly Icon[] All =
    [
        new("attack", Swords),
        new("health", Heart),
        new("defence", Shield),
        new("crit", Crit),
        new("crit damage", CritDamage),
        new("accuracy", Target),
        new("dodge", Dodge),
        new("resistance", Resistance),
        new("attack speed", AttackSpeed),
        new("power", Flame),
        new("speed", Speed),
    ];

    internal static void Swords(Pen pen) => pen.Compose(
        () => pen.At(0, 0, 42, () => Sword(pen)),
        () => pen.At(0, 0, -42, () => Sword(pen)));

    internal static void Sword(Pen pen)
    {
        pen.Svg("M-14 44L-14-72L0-98L14-72L14 44Z", Blade, new Look { Depth = 9, Rim = 5 });
        pen.Line("M0-70L0 30", 4, Tone.Shade(Blade, 0.9f).Fade(0.6f));
        pen.Limb(0, 56, 0, 88, 10, 11, Palette.Leather, Look.Small);
        pen.Box(-38, 36, 76, 20, 9, Palette.Gold, Look.Small);
    }

    internal static void Heart(Pen pen) => pen.Compose(() => Heart(pen, Tone.Hex("#FF4F6D")));

    internal static void Heart(Pen pen, SKColor colour) => pen.Svg(
        "M0 80C-40 46-84 12-84-30C-84-62-62-78-40-78C-20-78-6-66 0-52"
        + "C6-66 20-78 40-78C62-78 84-62 84-30C84 12 40 46 0 80Z",
        colour, new Look { Depth = 12, Rim = 6, Gloss = 0.5f });

    internal static void Shield(Pen pen)
    {
        pen.Compose(
            () => ShieldPlate(pen, PaleSteel),
            () => pen.Smooth("0,-62! 28,-50 54,-46! 52,8 32,42 0,62! -32,42 -52,8 -54,-46! -28,-50",
                Palette.Blue, Large),
            () => pen.Star(0, -2, 28, 13, Palette.OffWhite, Look.Small));
    }

    static void ShieldPlate(Pen pen, SKColor colour) =>
        pen.Smooth("0,-88! 36,-72 76,-66! 74,10 46,58 0,88! -46,58 -74,10 -76,-66! -36,-72", colour, Large);

    /// <summary>A star that bursts: a hit that counts more.</summary>
    static void Crit(Pen pen) => pen.Compose(
        () => pen.Star(0, 0, 90, 46, Palette.Orange, Large, 8),
        () => pen.Star(0, 0, 50, 24, Tone.Hex("#FFF1B0"), Look.Small, 8));

    static void CritDamage(Pen pen) => pen.Compose(
        () => pen.Star(-6, 8, 86, 44, Tone.Hex("#FF4F6D"), Large, 8),
        () => pen.At(4, -4, 42, () => Sword(pen), 0.86f));

    internal static void Target(Pen pen) => pen.Compose(
        () =>
        {
            using var ring = Shapes.Oval(0, 0, 72, 72).Without(Shapes.Oval(0, 0, 46, 46));
            using var cross = Shapes.Thick("M0-86L0-42M0 42L0 86M-86 0L-42 0M42 0L86 0", 20);
            using var all = ring.Join(cross);
            pen.Draw(all, Palette.OffWhite, new Look { Depth = 6, Rim = 0 });
        },
        () => pen.Disc(0, 0, 17, Tone.Hex("#FF4F6D"), Look.Small));

    /// <summary>A winged boot.</summary>
    static void Dodge(Pen pen) => pen.Compose(
        () =>
        {
            pen.Smooth("-20,-6! -58,-22 -94,-62! -50,-56 -20,-44!", Palette.OffWhite, Look.Small);
            pen.Smooth("-20,16! -54,10 -84,-16! -44,-16 -20,-8!", Palette.OffWhite, Look.Small);
        },
        () =>
        {
            pen.Smooth("-30,-80! 26,-80! 24,-20 32,4 74,20 86,50 84,66! -30,66!", Tone.Hex("#47C26B"), Large);
            pen.Box(-38, 56, 128, 22, 10, Tone.Hex("#7A4B2E"), Look.Small);
            pen.Box(-38, -88, 72, 24, 10, Palette.Gold, Look.Small);
        });

    /// <summary>A shield from which a blow bounces off.</summary>
    static void Resistance(Pen pen) => pen.Compose(
        () => ShieldPlate(pen, Tone.Hex("#35B8A6")),
        () => pen.Thick("M-26 0L26 0M0-26L0 26", 26, Palette.OffWhite, Look.Small));

    static void AttackSpeed(Pen pen)
    {
        pen.Compose(() => pen.At(20, -10, 42, () => Sword(pen), 0.94f));
        pen.Compose(() => pen.Thick("M-84-26L-40-26M-92 8L-52 8M-80 42L-56 42", 15, Tone.Hex("#5FE3FF"), Look.Small));
    }

    internal static void Flame(Pen pen) => pen.Compose(() =>
    {
        pen.Smooth("4,-92! 34,-46 64,-6 62,44 30,80 -6,86 -44,72 -64,32 -58,-10 -42,-34! -30,-8 -14,-34 -10,-64",
            Tone.Hex("#FF6B2E"), Large);
        pen.Smooth("4,-20! 24,14 34,44 16,72 -10,74 -32,52 -30,24 -20,12! -8,24", Tone.Hex("#FFD24A"), Look.Mark);
        pen.Smooth("2,26! 14,44 12,62 0,68 -12,62 -12,46", Tone.Hex("#FFF4B8"), Look.Mark);
    });

    internal static void Speed(Pen pen) => pen.Compose(() =>
    {
        pen.SoftSvg("M-66-52L0 0L-66 52Z", 7, Tone.Hex("#FFC83D"), Large);
        pen.SoftSvg("M8-52L74 0L8 52Z", 7, Tone.Hex("#FFC83D"), Large);
    });
}
