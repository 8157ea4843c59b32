using SkiaSharp;

namespace Art;

/// <summary>Firs under snow, crystals, lanterns and a snowman.</summary>
static class FrostProps
{
    const float Foot = 820;
    static readonly SKColor Snow = Tone.Hex("#F4F9FF");
    static readonly SKColor Crystal = Tone.Hex("#7FE0FF");
    static readonly SKColor Wood = Tone.Hex("#8C6A6E");
    static readonly Look Soft = new() { Depth = 12, Rim = 0, BackLight = 0.2f };

    public static void Draw(Strip strip)
    {
        strip.Put(pen =>
        {
            var green = strip.Land.Leaf;
            Fir(pen, green, 70, 1.05f);
            Fir(pen, green, 176, 0.8f);
            Drift(pen, 270, 1);
            Crystals(pen, 400, 0.9f);
            Lantern(pen, 540);
            Drift(pen, 650, 0.8f);
            Snowman(pen, 770);
            Fir(pen, green, 950, 0.9f);
            Fir(pen, green, 1050, 1.15f);
            Drift(pen, 1150, 1.1f);
            Lantern(pen, 1250);
            Crystals(pen, 1350, 1.1f);
            Fir(pen, green, 1470, 0.75f);
        }, ink: 4);
        strip.Shine(pen =>
        {
            Shine(pen, 540);
            Shine(pen, 1250);
            pen.Glow(400, Foot - 40, 90, Crystal, 0.3f);
            pen.Glow(1350, Foot - 50, 110, Crystal, 0.3f);
        });
    }

    static void Fir(Pen pen, SKColor green, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => pen.Box(-9, -30, 18, 38, 4, Wood),
            () => pen.Smooth(
                "-68,-24! -40,-58 0,-120! 40,-58 68,-24! 30,-12 0,-18 -30,-12", Tone.Shade(green, 0.2f), Soft),
            () => pen.Smooth("-54,-80! -30,-108 0,-166! 30,-108 54,-80! 24,-70 0,-76 -24,-70", green, Soft),
            () => pen.Smooth("-38,-134! -18,-162 0,-214! 18,-162 38,-134! 16,-124 0,-130 -16,-124", green, Soft));
        pen.Smooth(
            "-38,-134! -18,-162 0,-214! 14,-176 20,-158! 8,-164 2,-148 -10,-160 -18,-138 -26,-142!", Snow, Look.Mark);
        pen.Smooth("-54,-80! -38,-98 -22,-120! -12,-112 -4,-96 -16,-100 -24,-82 -36,-92!", Snow, Look.Mark);
        pen.Smooth("-68,-24! -50,-44 -34,-66! -22,-58 -12,-42 -26,-46 -34,-26 -50,-38!", Snow, Look.Mark);
        pen.Smooth("30,-108! 44,-92 54,-80! 36,-84!", Snow, Look.Mark);
        pen.Smooth("40,-58! 56,-40 68,-24! 46,-30!", Snow, Look.Mark);
    }, size);

    static void Drift(Pen pen, float x, float size) => pen.At(x, Foot, 0, () => pen.Compose(
        () => pen.Smooth("0,8! 10,-20 44,-30 70,-14 82,8!", Tone.Hex("#D6E6FC"), Soft),
        () => pen.Smooth("-70,8! -56,-26 -16,-44 26,-26 44,8!", Snow, Soft)), size);

    static void Crystals(Pen pen, float x, float size) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => Shard(pen, -30, -26, 60),
            () => Shard(pen, 32, 24, 66),
            () => Shard(pen, 0, -2, 108));
    }, size);

    static void Shard(Pen pen, float x, float lean, float height) => pen.At(x, 6, lean, () =>
    {
        float edge = -height * 0.74f;
        pen.Svg($"M-15 0L-17 {edge}L0 {-height}L17 {edge}L15 0Z", Crystal, Look.Small);
        pen.Svg($"M-15 0L-17 {edge}L0 {-height}L-3 {edge}L-4 0Z", SKColors.White.Fade(0.6f), Look.Mark);
    });

    static void Lantern(Pen pen, float x) => pen.At(x, Foot, 0, () => pen.Compose(
        () => pen.Limb(0, 4, 0, -132, 7, 6, Wood, Look.Small),
        () => pen.Limb(0, -126, 34, -130, 5, 5, Wood, Look.Small),
        () => pen.Box(21, -120, 26, 32, 6, Tone.Hex("#FFE08A"), Look.Small),
        () => pen.Smooth("-16,-128! -8,-144 10,-144 18,-128!", Snow, Look.Small)));

    static void Shine(Pen pen, float x)
    {
        pen.Box(x + 24, Foot - 116, 20, 24, 4, Tone.Hex("#FFE9A0"), Look.Mark);
        pen.Glow(x + 34, Foot - 104, 120, Tone.Hex("#FFB84A"), 0.5f);
    }

    static void Snowman(Pen pen, float x) => pen.At(x, Foot, 0, () =>
    {
        pen.Compose(
            () => pen.Line("M-30-58l-30-20m10 8l-4-14M30-58l30-24m-12 10l6-14", 6, Wood),
            () => pen.Oval(0, -24, 40, 34, Snow, Soft),
            () => pen.Oval(0, -72, 29, 28, Snow, Soft),
            () => pen.Box(-30, -106, 60, 10, 4, Tone.Hex("#3F4A7E"), Look.Small),
            () => pen.Box(-19, -138, 38, 34, 5, Tone.Hex("#4A568E"), Look.Small));
        pen.Disc(-10, -78, 4.5f, Palette.Ink, Look.Mark);
        pen.Disc(12, -78, 4.5f, Palette.Ink, Look.Mark);
        pen.Svg("M2-74l30 8l-30 4z", Palette.Orange, Look.Mark);
        pen.Box(-19, -114, 38, 8, 2, Tone.Hex("#F2554B"), Look.Mark);
        pen.Disc(2, -34, 4, Palette.Ink, Look.Mark);
        pen.Disc(2, -18, 4, Palette.Ink, Look.Mark);
    });
}
