using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// What the turrets fire. The plain shot has the number 1, batteries bring 2 and 3. All fly to the left.
/// </summary>
static class TurretShots
{
    static readonly SKRect Box = new(-110, -70, 190, 70);

    public static void AddTo(Sheet sheet)
    {
        for (int tier = 1; tier <= 3; tier++)
        {
            int level = tier;
            Add(sheet, $"MF_img_jiqiren_{tier}", pen => Rocket(pen, level));
            Add(sheet, $"MF_img_gaoneng_{tier}", pen => Charge(pen, level));
            Add(sheet, $"MF_img_xianyu_{tier}", pen => Fish(pen, level));
        }
    }

    static void Add(Sheet sheet, string name, Action<Pen> draw) =>
        sheet.Add(name, Box, canvas => draw(new Pen(canvas) { OuterInk = 6, InnerInk = 3.5f }), 0.8f);

    static void Rocket(Pen pen, int tier) => pen.At(0, 0, 0, () =>
    {
        var fire = Palette.Glow[tier - 1];
        pen.Glow(58, 0, 60, fire, 0.45f);
        pen.Smooth("34,-15! 72,-20 120,0! 72,20 34,15!", fire, Look.Mark);
        pen.Smooth("34,-8! 64,-9 88,0! 64,9 34,8!", SKColors.White, Look.Mark);
        pen.Compose(
            () =>
            {
                pen.Smooth("14,-12! 30,-34! 44,-32! 42,-8!", Tone.Hex("#E84A3C"), Look.Small);
                pen.Smooth("14,12! 30,34! 44,32! 42,8!", Tone.Shade(Tone.Hex("#E84A3C"), 0.4f), Look.Small);
            },
            () => pen.Smooth("-30,-16! 40,-16! 42,0 40,16! -30,16!", Palette.OffWhite, Look.Metal),
            () =>
            {
                pen.Smooth("-28,-17! -52,-12 -66,0! -52,12 -28,17!", Tone.Hex("#E84A3C"), Look.Metal);
                for (int i = 0; i < tier; i++)
                    pen.Box(-12 + i * 15, -16, 7, 32, 2, Palette.Gold, Look.Small);
            });
    }, 0.7f + tier * 0.13f);

    /// <summary>A ball of energy that draws a tail; rings come with the tiers.</summary>
    static void Charge(Pen pen, int tier) => pen.At(0, 0, 0, () =>
    {
        var light = new[] { Tone.Hex("#6FF0FF"), Tone.Hex("#6F9BFF"), Tone.Hex("#D07BFF") }[tier - 1];
        Shots.Tail(pen, light, 130, 24);
        pen.Glow(0, 0, 64, light, 0.5f);
        pen.Compose(() => pen.Disc(0, 0, 27, light, new Look { Depth = 7, Rim = 5, Gloss = 0.7f }));
        pen.Disc(-5, -4, 13, SKColors.White, Look.Mark);
        for (int ring = 1; ring < tier; ring++)
            pen.At(0, 0, ring * 70 - 80, () =>
                pen.Thick("M-10 -46Q30 0 -10 46", 6, Tone.Mix(light, SKColors.White, 0.6f), Look.Mark));
    }, 0.7f + tier * 0.13f);

    /// <summary>A stiff salted fish, a swordfish, a golden shark.</summary>
    static void Fish(Pen pen, int tier) => pen.At(0, 0, 0, () =>
    {
        var skin = new[] { Tone.Hex("#8FA8C8"), Tone.Hex("#5B8CE8"), Tone.Hex("#FFC23A") }[tier - 1];
        Shots.Tail(pen, Palette.Glow[tier - 1], 120, 14);
        pen.Compose(
            () =>
            {
                pen.Smooth("44,-4! 66,-26 84,-30! 78,0 84,30! 66,26 44,4!", Tone.Shade(skin, 0.35f), Look.Small);
                pen.Smooth("-6,-20! 6,-42! 26,-20!", Tone.Shade(skin, 0.35f), Look.Small);
                if (tier == 2)
                    pen.Smooth("-50,-5! -88,0! -50,5!", Palette.OffWhite, Look.Small);
            },
            () =>
            {
                pen.Smooth(
                    "-58,2 -40,-20 4,-26 50,-6! 50,6! 4,24 -40,20", skin,
                    new Look { Depth = 7, Rim = 4, Gloss = 0.5f });
                pen.Line("M-20 -16Q-12 0 -20 16", 4, Tone.Shade(skin, 0.9f));
            });
        pen.Disc(-36, -5, 8, Palette.OffWhite, Look.Mark);
        if (tier == 1)
            pen.Line("M-40 -9L-32 -1M-32 -9L-40 -1", 3.5f, Palette.Ink);
        else
            pen.Disc(-38, -5, 4.5f, Palette.Ink, Look.Mark);
        if (tier == 3)
            pen.Smooth("-56,8! -30,12! -34,18! -38,12! -42,18! -46,12! -50,16!", Palette.OffWhite, Look.Mark);
        pen.Line("M4 -10L16 -2M14 -14L26 -5M2 6L14 12", 3.5f, SKColors.White.Fade(0.7f));
    }, 0.76f + tier * 0.13f);
}
