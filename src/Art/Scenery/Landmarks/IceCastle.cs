using SkiaSharp;

namespace Art;

/// <summary>The frost land's landmark: a castle of ice on a rock, with light in its windows.</summary>
static class IceCastle
{
    const float X = 880;
    const float Foot = 640;

    static readonly SKColor Ice = Tone.Hex("#B4D2FA");
    static readonly SKColor Roof = Tone.Hex("#5A7AD8");
    static readonly SKColor Rock = Tone.Hex("#7F98D0");
    static readonly SKColor Warm = Tone.Hex("#FFD873");
    static readonly Look Soft = new() { Depth = 9, Rim = 4, BackLight = 0 };

    /// <summary>Place of each tower's foot, its width and height.</summary>
    static readonly (float X, float Y, float Width, float Height)[] Towers =
        [(-44, 0, 46, 190), (46, 0, 40, 150), (-104, 10, 38, 120), (106, 12, 40, 110), (2, 6, 58, 250)];

    public static void Draw(Pen pen) => pen.At(X, Foot, 0, () =>
    {
        pen.Svg("M-230 190L-150 60L-128 8H132L158 50L240 190Z", Rock, new Look { Depth = 40, Rim = 6, BackLight = 0 });
        pen.Svg("M-134 6H138L158 44L120 34L100 60L64 30L30 66L-6 30L-44 58L-76 30L-110 62L-152 52Z",
            SKColors.White, Look.Mark);
        foreach (var tower in Towers[..4])
            Tower(pen, tower.X, tower.Y, tower.Width, tower.Height);
        for (int i = 0; i < 9; i++)
            pen.Box(i * 28 - 118, -56, 14, 20, 2, Ice, Look.Mark);
        pen.Box(-118, -44, 238, 54, 2, Ice, Soft);
        Tower(pen, Towers[4].X, Towers[4].Y, Towers[4].Width, Towers[4].Height);
    });

    /// <summary>Windows and the gate.</summary>
    public static void Light(Pen pen) => pen.At(X, Foot, 0, () =>
    {
        pen.Glow(2, -60, 190, Tone.Hex("#7FB8FF"), 0.28f);
        foreach (var (x, y, _, height) in Towers)
        {
            pen.Svg($"M{x - 6} {y - height * 0.78f}v-9a6 6 0 0 1 12 0v9z", Warm, Look.Mark);
            if (height > 140)
                pen.Svg($"M{x - 6} {y - height * 0.52f}v-9a6 6 0 0 1 12 0v9z", Warm, Look.Mark);
        }
        pen.Svg("M-14 6v-26a16 16 0 0 1 32 0V6z", Warm, Look.Mark);
        pen.Glow(2, -12, 60, Warm, 0.5f);
    });

    static void Tower(Pen pen, float x, float y, float width, float height)
    {
        pen.At(x, y, 0, () => pen.Box(-width * 0.46f, -height, width * 0.92f, height, 2, Ice, Soft));
        pen.At(x, y - height, 0, () =>
        {
            pen.Svg("M-65 6L0-150L65 6Z", Roof, new Look { Depth = 20, Rim = 8, BackLight = 0 });
            pen.Svg("M-27-84L0-150L27-84L10-94L0-70Z", SKColors.White, Look.Mark);
        }, width / 100);
    }
}
