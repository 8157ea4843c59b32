using Host;
using SkiaSharp;

namespace Art;

/// <summary>A travelling trunk, and somebody inside who can't wait.</summary>
public static class TrunkEffects
{
    /// <summary>Seconds after which the lid flies open.</summary>
    public const float Opens = 0.95f;

    const float End = 1.6f;
    static readonly SKColor Leather = Tone.Hex("#C8643F");
    static readonly SKColor Lining = Tone.Hex("#5A2B45");

    /// <summary>Clip "bigat": two knocks, then it opens, and makes room for who was inside.</summary>
    public static Figure Make() => new EffectBuilder("Trunk", 1)
        .Picture("open", 190, static pen => Draw(pen, isOpen: true))
        .Picture("closed", 190, static pen => Draw(pen, isOpen: false))
        .Picture("star", 40, static pen => Bits.Star(pen, Palette.Gold), 10)
        .Skin("default")
        .Clip("bigat", End, [.. Open()])
        .Build();

    static IEnumerable<Flight> Open()
    {
        yield return new Flight("closed", 0, Opens, static share => Knock(share * Opens));
        yield return new Flight("open", Opens, End, static share =>
        {
            float high = 0.8f + 0.2f * Ease.OutBack(MathF.Min(1, share * 3));
            float left = share < 0.6f ? 1 : 1 - Ease.InQuad((share - 0.6f) / 0.4f);
            return new Shift(0, 120 * (1 - left), 0, (2 - high) * left, high * left);
        });
        for (int i = 0; i < 10; i++)
            yield return new Flight($"star {i}", Opens, End, Ways.Burst(i * 20 - 180, 190 + i * 43 % 50, 1, 200, 60));
    }

    /// <summary>A hop and a tilt, once to each side.</summary>
    static Shift Knock(float time)
    {
        const float Length = 0.2f;
        foreach (var (at, side) in new[] { (0.25f, -1), (0.6f, 1) })
            if (time >= at && time <= at + Length)
            {
                float hop = MathF.Sin((time - at) / Length * MathF.PI);
                return new Shift(0, -16 * hop, side * 5 * hop, 1 - 0.03f * hop, 1 + 0.05f * hop);
            }
        return Shift.None;
    }

    static void Draw(Pen pen, bool isOpen)
    {
        var brass = new Look { Depth = 6, Rim = 4, Gloss = 0.4f };
        var large = new Look { Depth = 14, Rim = 7 };
        pen.Compose(
            () =>
            {
                if (isOpen)
                {
                    pen.Smooth("-150,-10! -146,-120 -120,-132 120,-132 146,-120 150,-10!", Leather, large);
                    pen.Smooth("-130,-10! -126,-104 -108,-114 108,-114 126,-104 130,-10!", Lining, Look.Flat);
                }
                else
                    pen.Smooth("-150,6! -148,-56 -120,-76 120,-76 148,-56 150,6!", Tone.Lit(Leather, 0.5f), large);
            },
            () => pen.Box(-150, 0, 300, 120, 16, Leather, large),
            () =>
            {
                foreach (int side in new[] { -1, 1 })
                    pen.Box(side * 96 - 16, isOpen ? 0 : -74, 32, isOpen ? 120 : 194, 6, Palette.Gold, brass);
                pen.Box(-24, -14, 48, 46, 10, Palette.Gold, brass);
            });
        pen.Disc(0, 6, 7, Palette.Ink, Look.Mark);
    }
}
