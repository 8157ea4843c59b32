using Host;

namespace Art;

/// <summary>Prizes that cross the screen under a balloon and wait to be tapped.</summary>
public static class PrizeEffects
{
    const float Round = 2;

    static readonly (string Clip, string Icon)[] Prizes =
        [("1", "diamonds"), ("2", "coin gift"), ("3", "dust"), ("4", "purse")];

    /// <summary>Clips "1" to "4", also as "1_idle" to "4_idle": diamonds, a gift, dust, coins.</summary>
    public static Figure Make()
    {
        var effect = new EffectBuilder("Prize", 0.7f).Picture("balloon", 150, Balloon);
        foreach (var (_, icon) in Prizes)
            effect.Picture(icon, 112, pen => Icons.Draw(pen, icon));
        effect.Picture("spark", 30, pen => Bits.Spark(pen, Palette.Sun), 3).Skin("default");
        foreach (var (clip, icon) in Prizes)
            foreach (string name in new[] { clip, $"{clip}_idle" })
                effect.Clip(name, Round, [.. Float(icon)]);
        return effect.Build();
    }

    static IEnumerable<Flight> Float(string icon)
    {
        yield return new Flight("balloon", 0, Round, share => Sway(share, -78, 1, 1));
        yield return new Flight(icon, 0, Round, share => Sway(share, 74, 0.72f, -1.6f));
        foreach (var (i, x, y) in new[] { (0, -66, 40), (1, 70, 66), (2, 44, 6) })
            yield return new Flight($"spark {i}", i * 0.6f, i * 0.6f + 0.7f, Ways.Pop(x, y, 1.1f));
    }

    static Shift Sway(float share, float y, float size, float swing)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new Shift(sin * 5 * swing, y + cos * 7, sin * 4 * swing, size, size);
    }

    static void Balloon(Pen pen)
    {
        pen.Line("M-34 62L-24 122M34 62L24 122M0 66L0 118", 4, Palette.Ink);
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
}
