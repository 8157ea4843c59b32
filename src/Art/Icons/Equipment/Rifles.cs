using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>Long guns for careful shooters.</summary>
static class Rifles
{
    static readonly SKColor Stock = Tone.Hex("#7A4B2E");

    public static void Draw(Pen pen, Tier tier) => pen.At(-2, 6, -36, () => pen.Compose(
        () =>
        {
            pen.Smooth("-96,-10! -52,-16! -50,10! -66,34 -98,36!", tier.Form < 2 ? Stock : Tone.Hex("#4A4F73"), Large);
            pen.Smooth("-22,6! 0,6! -6,46! -28,44!", Tone.Hex("#5B4468"), Look.Small);
        },
        () => Barrel(pen, tier),
        () => Body(pen, tier)));

    static void Barrel(Pen pen, Tier tier)
    {
        float length = 66 + tier.Form * 4;
        if (tier.Form < 3)
        {
            pen.Limb(20, -8, 20 + length, -8, 8, 7, PaleSteel, Look.Metal);
            pen.Box(12 + length, -20, 18, 24, 6, tier.Second, Look.Small);
        }
        else
        {
            pen.Box(20, -24, length, 12, 5, PaleSteel, Look.Metal);
            pen.Box(20, -2, length, 12, 5, PaleSteel, Look.Metal);
            pen.Box(24, -12, length - 8, 10, 4, tier.HasLight ? tier.Light : Tone.Hex("#3A3F73"), Look.Mark);
        }
        if (tier.Form is 1 or 4)
            pen.Limb(56, 6, 46, 40, 5, 4, Palette.Gunmetal, Look.Small);
    }

    static void Body(Pen pen, Tier tier)
    {
        pen.Smooth("-60,-24! 24,-26! 34,-8 24,12! -58,12!", tier.Main, Large);
        if (tier.HasBand)
            pen.Box(16, -27, 12, 40, 5, Palette.Gold, Look.Small);
        Scope(pen, tier);
        pen.Disc(-32, -6, 9, tier.HasLight ? tier.Light : tier.Second, Look.Small);
    }

    /// <summary>A plain sight at first, then a real scope.</summary>
    static void Scope(Pen pen, Tier tier)
    {
        if (!tier.HasCrest)
        {
            pen.Box(-14, -36, 12, 14, 4, Palette.Gunmetal, Look.Small);
            return;
        }
        pen.Box(-28, -34, 10, 12, 3, Palette.Gunmetal, Look.Small);
        pen.Box(-46, -56, 60, 24, 9, Palette.Gunmetal, Look.Metal);
        pen.Oval(14, -44, 6, 13, tier.Light, Look.Small);
    }
}
