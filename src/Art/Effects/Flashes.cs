using SkiaSharp;

namespace Art;

/// <summary>Flames at muzzles and stars where something hits; the number is the weapon's tier.</summary>
static class Flashes
{
    public static void Add()
    {
        for (int tier = 1; tier <= 3; tier++)
        {
            var colour = Palette.Glow[tier - 1];
            float size = 0.85f + tier * 0.12f;
            BattleSprites.Add($"muzzle {tier}", 0.1f, 3, 110, (pen, share) => Muzzle(pen, share, colour, size));
            BattleSprites.Add($"hit {tier}", 0.2f, 5, 120, (pen, share) => Hit(pen, share, colour, size));
        }
        BattleSprites.Add("hit critical", 0.28f, 6, 170, (pen, share) => Hit(pen, share, Tone.Hex("#FF8A2E"), 1.7f));
        BattleSprites.Add("hit cut", 0.2f, 5, 120, Cut);
        BattleSprites.Add("hit splash", 0.26f, 6, 110, (pen, share) => Splash(pen, share, Tone.Hex("#5CCB5F")));
    }

    /// <summary>A flame with three tips that shortens again.</summary>
    static void Muzzle(Pen pen, float share, SKColor colour, float size) => pen.At(0, 0, 0, () =>
    {
        float length = share < 0.4f ? 1 : 1.35f - share;
        pen.Glow(-22, 0, 74, colour, 0.5f * (1.1f - share));
        using var flame = Shapes.Smooth("8,-12! -18,-32! -26,-13! -80,0! -26,13! -18,32! 8,12!");
        using var core = Shapes.Smooth("8,-7! -20,-13! -56,0! -20,13! 8,7!");
        using var outer = flame.Scaled(length, 1.15f - share * 0.5f);
        using var inner = core.Scaled(length, 1.1f - share * 0.6f);
        pen.Mark(outer, colour);
        pen.Mark(inner, Tone.Mix(colour, SKColors.White, 0.85f));
    }, size);

    /// <summary>A white star in a coloured one that breaks into splinters.</summary>
    static void Hit(Pen pen, float share, SKColor colour, float size) => pen.At(0, 0, share * 24, () =>
    {
        pen.Glow(0, 0, 82, colour, 0.5f * (1 - share));
        float grown = 0.65f + 0.5f * MathF.Sqrt(share);
        float left = share < 0.45f ? 1 : (1 - share) / 0.55f;
        using var outer = Shapes.Star(0, 0, 60 * grown, 24 * grown * left, 8);
        using var hole = Shapes.Oval(0, 0, 56 * grown * (1 - left), 56 * grown * (1 - left));
        using var star = outer.Without(hole);
        pen.Mark(star, colour);
        if (share < 0.5f)
        {
            using var core = Shapes.Star(0, 0, 40 * grown, 15 * grown, 8);
            pen.Mark(core, SKColors.White);
        }
    }, size);

    /// <summary>A blade's bow that runs through the target.</summary>
    static void Cut(Pen pen, float share) => pen.At(0, 0, -32, () =>
    {
        float wide = 1 - share * share;
        using var bow = Shapes.Smooth("-96,22! -40,-16 20,-22 96,-4! 24,-4 -34,6");
        using var edge = bow.Scaled(0.6f + 0.5f * share, wide);
        pen.Glow(0, -4, 70, Palette.Glow[0], 0.5f * wide);
        pen.Mark(edge, Palette.Glow[0]);
        using var core = bow.Scaled(0.55f + 0.45f * share, wide * 0.55f);
        pen.Mark(core, SKColors.White);
    });

    static void Splash(Pen pen, float share, SKColor colour) => pen.Compose(() =>
    {
        var drop = new Look { Depth = 5, Rim = 3, Gloss = 0.4f };
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.3f);
            float way = 20 + 62 * MathF.Sqrt(share) * (1 + i % 2 * 0.2f);
            float radius = (13 - i % 3 * 2) * (1 - share * 0.8f);
            pen.Disc(cos * way, sin * way + 40 * share * share, radius, colour, drop);
        }
        if (share < 0.4f)
            pen.Disc(0, 0, 30 * (1 - share), colour, drop);
    });
}
