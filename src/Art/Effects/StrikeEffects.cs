using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// What monsters leave in the air where they strike; each has the clip "tutong". Strikes go to the left.
/// </summary>
public static class StrikeEffects
{
    /// <summary>Three claws that tear downwards.</summary>
    public static Figure MakeClaws()
    {
        var effect = new EffectBuilder("Claws")
            .Picture("claw", 110, Claw, 3)
            .Picture("spark", 40, pen => Bits.Spark(pen, Tone.Hex("#FFB02E")), 4)
            .Skin("default");
        var flights = new List<Flight>();
        for (int i = 0; i < 3; i++)
        {
            int claw = i;
            flights.Add(new Flight($"claw {i}", i * 0.025f, 0.24f + i * 0.03f, share => Slash(claw, share)));
        }
        for (int i = 0; i < 4; i++)
            flights.Add(new Flight($"spark {i}", 0.07f, 0.36f, Ways.Burst(120 + i * 34, 84, 0.9f)));
        return effect.Clip("tutong", 0.4f, [.. flights]).Build();
    }

    /// <summary>Jaws that snap shut.</summary>
    public static Figure MakeBite()
    {
        var effect = new EffectBuilder("Bite")
            .Picture("flash", 90, pen => pen.Glow(0, 0, 80, Tone.Hex("#FF6A5A"), 0.7f))
            .Picture("upper", 90, pen => Jaw(pen, 1))
            .Picture("lower", 90, pen => Jaw(pen, -1))
            .Skin("default");
        return effect.Clip(
            "tutong", 0.4f,
            new Flight("flash", 0.12f, 0.34f, Ways.Grow(0.4f, 1.2f)),
            new Flight("upper", 0, 0.4f, share => Snap(-1, share)),
            new Flight("lower", 0, 0.4f, share => Snap(1, share))).Build();
    }

    /// <summary>The ground breaks under a heavy blow; the origin is on the ground.</summary>
    public static Figure MakeQuake()
    {
        var dust = Tone.Hex("#E8CBA6");
        var effect = new EffectBuilder("Quake")
            .Picture("ring", 130, pen => Bits.Ring(pen, dust, 120, 22))
            .Cloud("puff", 40, pen => Bits.Puff(pen, dust), 8)
            .Picture("rock", 40, Rock, 6)
            .Skin("default");
        var flights = new List<Flight> { new("ring", 0, 0.35f, Ways.Grow(0.3f, 1.7f, flat: 0.24f)) };
        for (int i = 0; i < 8; i++)
        {
            float side = i < 4 ? -1 : 1;
            float far = 50 + i % 4 * 42;
            flights.Add(
                new Flight(
                    $"puff {i}", i % 4 * 0.02f, 0.5f + i % 4 * 0.04f,
                    Ways.Burst(side < 0 ? 188 : -8, far, 1.2f - i % 4 * 0.12f)));
        }
        for (int i = 0; i < 6; i++)
            flights.Add(new Flight($"rock {i}", 0, 0.62f, Ways.Burst(-155 + i * 26, 150, 1, 260, fall: 170)));
        return effect.Clip("tutong", 0.66f, [.. flights]).Build();
    }

    static void Claw(Pen pen)
    {
        pen.Smooth("52,-92! 6,-56 -34,2 -52,92! -6,36 28,-20", Tone.Hex("#FF5A4A").Fade(0.9f), Look.Mark);
        pen.Smooth("46,-80! 8,-46 -26,6 -44,76! -8,30 22,-18", SKColors.White, Look.Mark);
    }

    static Shift Slash(int claw, float share)
    {
        float length = Ease.OutQuint(MathF.Min(1, share * 2));
        float width = 1 - Ease.InQuad(share);
        return new Shift((claw - 1) * 38, (claw - 1) * 8 + 20 * share, 0, width, length);
    }

    static void Jaw(Pen pen, int side) => pen.Compose(() =>
    {
        using var upper = Shapes.Smooth(
            "-74,-30! 0,-52 74,-30! 66,-8! 54,22! 40,-8! 24,26! 10,-8! -6,28! -22,-8! -36,24! -50,-8! -62,18!");
        using var jaw = upper.Scaled(1, side);
        pen.Draw(jaw, Palette.OffWhite, Look.Small);
    });

    static Shift Snap(int side, float share)
    {
        float open = share < 0.35f ? 1 - Ease.InQuad(share / 0.35f) : 0;
        float size = share > 0.7f ? 1 - (share - 0.7f) / 0.3f : MathF.Min(1, 0.6f + share * 2);
        return new Shift(0, side * (14 + open * 60), 0, size, size);
    }

    static void Rock(Pen pen) => pen.Compose(
        () => pen.Smooth("-16,-6! -4,-16! 14,-10! 17,6! 2,15! -14,10!", Tone.Hex("#A98A72"), Look.Small));
}
