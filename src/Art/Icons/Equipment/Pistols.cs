using SkiaSharp;
using static Art.Icon;

namespace Art;

/// <summary>Pistols that become ray guns.</summary>
static class Pistols
{
    static readonly SKColor Grip = Tone.Hex("#5B4468");

    public static void Draw(Pen pen, Tier tier) => pen.At(0, 4, -18, () => pen.Compose(
        () => pen.Smooth("-48,8! -10,8! -18,74! -56,68!", Grip, Large),
        () => Barrel(pen, tier),
        () => Body(pen, tier)));

    static void Barrel(Pen pen, Tier tier)
    {
        switch (tier.Form)
        {
            case 0:
                pen.Box(24, -28, 62, 26, 9, PaleSteel, Shiny);
                break;
            case 1:
                pen.Box(24, -32, 56, 34, 10, PaleSteel, Shiny);
                pen.Box(70, -38, 22, 46, 8, tier.Second, Look.Small);
                break;
            case 2:
                pen.Box(24, -42, 68, 20, 8, PaleSteel, Shiny);
                pen.Box(24, -16, 68, 20, 8, PaleSteel, Shiny);
                break;
            case 3:
                pen.Limb(24, -18, 80, -18, 9, 7, PaleSteel, Look.Small);
                for (int x = 40; x <= 72; x += 16)
                    pen.Oval(x, -18, 7, 24 - (x - 40) * 0.25f, tier.Second, Look.Small);
                pen.Disc(88, -18, 12, tier.Light, Shiny);
                break;
            default:
                pen.Smooth("24,-34! 92,-52! 74,-18 92,16! 24,0!", tier.Second, Look.Metal);
                pen.Disc(66, -18, 15, tier.Light, Shiny);
                break;
        }
    }

    static void Body(Pen pen, Tier tier)
    {
        pen.Smooth("-88,-44! -30,-54 36,-46! 44,-10 28,18! -74,18! -92,-8", tier.Main, Large);
        pen.Box(-54, -26, 72, 22, 11, tier.HasLight ? tier.Light : Tone.Hex("#3A3F73"),
            new Look { Depth = 5, Rim = 3, Gloss = 0.8f });
        if (tier.HasBand)
            pen.Box(24, -46, 13, 62, 6, Palette.Gold, Look.Small);
        if (tier.HasCrest)
            pen.Smooth("-74,-48! -62,-74! -30,-66 -10,-52!", tier.Second, Look.Small);
        pen.Line("M-6 24C4 40-8 46-16 42", 7, Palette.Ink);
    }
}
