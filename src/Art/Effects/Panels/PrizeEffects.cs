using Host;
using SkiaSharp;

namespace Art;

/// <summary>Prizes that cross the screen under a balloon and wait to be tapped.</summary>
public static class PrizeEffects
{
    const float Round = 2;

    /// <summary>Each travels in something else that was at hand.</summary>
    static readonly (string Clip, string Icon, Action<Pen> Basket)[] Prizes =
        [("1", "diamonds", Tub), ("2", "coin gift", Wicker), ("3", "dust", Teacup), ("4", "purse", Barrel)];

    static readonly Look Gentle = new() { Depth = 8, Rim = 4, Gloss = 0.35f };

    /// <summary>Clips "1" to "4", also as "1_idle" to "4_idle": diamonds, a gift, dust, coins.</summary>
    public static Figure Make()
    {
        var effect = new EffectBuilder("Prize", 0.7f)
            .Picture("balloon", 165, Balloon)
            .Picture("passenger", 60, Passenger);
        foreach (var (_, icon, basket) in Prizes)
            effect.Picture(icon, 112, pen =>
            {
                using var aboveRim = Shapes.Box(-112, -112, 224, 108, 0);
                pen.Inside(aboveRim, () => pen.At(-24, -34, -5, () => Icons.Draw(pen, icon), 0.6f));
                basket(pen);
            });
        effect.Picture("spark", 30, pen => Bits.Spark(pen, Palette.Sun), 3).Skin("default");
        foreach (var (clip, icon, _) in Prizes)
            foreach (string name in new[] { clip, $"{clip}_idle" })
                effect.Clip(name, Round, [.. Float(icon)]);
        return effect.Build();
    }

    static IEnumerable<Flight> Float(string icon)
    {
        yield return new Flight("balloon", 0, Round, share => Sway(share, -92, 1, 1));
        yield return new Flight("passenger", 0, Round, Peek);
        yield return new Flight(icon, 0, Round, share => Sway(share, 76, 1, -1));
        foreach (var (i, x, y) in new[] { (0, -66, 40), (1, 70, 66), (2, 44, 6) })
            yield return new Flight($"spark {i}", i * 0.6f, i * 0.6f + 0.7f, Ways.Pop(x, y, 1.1f));
    }

    static Shift Sway(float share, float y, float size, float swing)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new Shift(sin * 5 * swing, y + cos * 7, sin * 4 * swing, size, size);
    }

    /// <summary>Looks over the rim, and ducks when it sees how high it is.</summary>
    static Shift Peek(float share)
    {
        float down = MathF.Max(0, MathF.Sin((share - 0.55f) * MathF.Tau)) * 34;
        return Sway(share, 25 + down, 1, -1) + new Shift(42, 0);
    }

    static void Balloon(Pen pen)
    {
        pen.Line("M-34 62L-60 158M34 62L60 158", 4, Palette.Ink);
        pen.Compose(() =>
        {
            using var balloon = Shapes.Smooth("0,-118 62,-96 82,-34 52,34 22,66! -22,66! -52,34 -82,-34 -62,-96");
            pen.Draw(balloon, Tone.Hex("#FF5F7A"), new Look { Depth = 14, Rim = 8, Gloss = 0.5f });
            pen.Inside(balloon, () =>
            {
                pen.Smooth("-22,-124! -48,-40 -14,70! 14,70! 48,-40 22,-124!", Palette.OffWhite.Fade(0.92f), Look.Mark);
                pen.Smooth(
                    "6,-124! 24,-40 6,70! 14,70! 48,-40 22,-124!", Tone.Shade(Palette.OffWhite, 0.35f), Look.Mark);
            });
            pen.Box(-26, 58, 52, 14, 6, Palette.Gold, Look.Small);
        });
    }

    /// <summary>A mouse in a flying cap, of which only the head is ever seen.</summary>
    static void Passenger(Pen pen)
    {
        var fur = Tone.Hex("#B9B4D0");
        pen.Compose(
            () =>
            {
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Disc(side * 20, -20, 14, fur, Look.Small);
                    pen.Disc(side * 20, -19, 8, Tone.Hex("#FF9DB4"), Look.Mark);
                }
            },
            () =>
            {
                pen.Smooth("-24,-4 0,-26 24,-4 22,20 0,30 -22,20", fur, Look.Small);
                pen.Smooth("-25,-2! -20,-20 0,-28 20,-20 25,-2! 0,-8", Palette.Leather, Look.Small);
            });
        foreach (int side in new[] { -1, 1 })
        {
            pen.Disc(side * 10, 3, 5.5f, Palette.Ink, Look.Mark);
            pen.Disc(side * 10 - 2, 1, 2, SKColors.White, Look.Mark);
        }
        pen.Oval(0, 13, 5, 4, Tone.Hex("#FF6F8E"), Look.Mark);
    }

    static void Wicker(Pen pen)
    {
        var cane = Tone.Hex("#D99A4E");
        pen.Compose(
            () =>
            {
                using var basket = Shapes.Smooth("-62,-8! 62,-8! 50,44! -50,44!");
                pen.Draw(basket, cane, Gentle);
                pen.Inside(basket, () =>
                {
                    for (int row = 0; row < 3; row++)
                        for (int i = -4; i < 4; i++)
                            pen.Box(i * 18 + row % 2 * 9, row * 15 + 3, 12, 8, 4, Tone.Shade(cane, 0.7f), Look.Mark);
                });
            },
            () => pen.Box(-68, -16, 136, 15, 7, Tone.Lit(cane, 0.6f), Look.Small));
    }

    /// <summary>A bath tub on golden feet.</summary>
    static void Tub(Pen pen) => pen.Compose(
        () =>
        {
            pen.Disc(-36, 44, 10, Palette.Gold, Look.Small);
            pen.Disc(36, 44, 10, Palette.Gold, Look.Small);
        },
        () => pen.Smooth("-64,-8! 64,-8! 56,26 34,44 -34,44 -56,26", Palette.OffWhite, Gentle),
        () => pen.Box(-70, -16, 140, 14, 7, Tone.Hex("#8FD0FF"), Look.Small));

    static void Teacup(Pen pen) => pen.Compose(
        () =>
        {
            using var handle = Shapes.Oval(62, 10, 22, 19).Without(Shapes.Oval(62, 10, 10, 8));
            pen.Draw(handle, Tone.Hex("#E878C8"), Look.Small);
        },
        () =>
        {
            using var cup = Shapes.Smooth("-62,-14! 62,-14! 50,26 22,46 -22,46 -50,26");
            pen.Draw(cup, Tone.Hex("#F59ADB"), Gentle);
            pen.Inside(cup, () =>
            {
                for (int i = -2; i <= 2; i++)
                    pen.Disc(i * 24, i % 2 == 0 ? 8 : 22, 7, Palette.OffWhite, Look.Mark);
            });
        });

    static void Barrel(Pen pen) => pen.Compose(
        () =>
        {
            using var barrel = Shapes.Smooth("-60,-14! 60,-14! 62,16 48,46! -48,46! -62,16");
            pen.Draw(barrel, Tone.Hex("#B5652F"), Gentle);
            pen.Inside(barrel, () => pen.Line("M-30 -14L-25 46M0 -14L0 46M30 -14L25 46", 4, Tone.Hex("#7E3F22")));
        },
        () =>
        {
            pen.Box(-65, -12, 130, 12, 5, Palette.Steel, Look.Small);
            pen.Box(-58, 28, 116, 11, 5, Palette.Steel, Look.Small);
        });
}
