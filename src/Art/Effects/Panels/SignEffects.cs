using Host;
using SkiaSharp;

namespace Art;

/// <summary>Small living signs on panels.</summary>
public static class SignEffects
{
    /// <summary>The battery that is running: loops "1" to "3".</summary>
    public static Figure MakeBattery()
    {
        const float round = 0.9f;
        string[] batteries = ["battery", "battery 2", "battery 3"];
        var effect = new EffectBuilder("Battery", 0.6f);
        foreach (string battery in batteries)
            effect.Picture(battery, 112, pen => Icons.Draw(pen, battery));
        effect.Picture("spark", 30, pen => Bits.Spark(pen, Palette.Sun), 3).Skin("default");
        for (int i = 0; i < batteries.Length; i++)
            effect.Clip(
                $"{i + 1}", round,
                new Flight(batteries[i], 0, round, share =>
                {
                    float size = 0.9f + 0.06f * MathF.Sin(share * MathF.Tau);
                    return new Shift(0, 0, 3 * MathF.Sin(share * 2 * MathF.Tau), size, size);
                }),
                new Flight("spark 0", 0, 0.4f, Ways.Pop(-54, -40, 1.2f)),
                new Flight("spark 1", 0.3f, 0.7f, Ways.Pop(58, 10, 1)),
                new Flight("spark 2", 0.5f, 0.9f, Ways.Pop(-40, 52, 0.8f)));
        return effect.Build();
    }

    /// <summary>More power: clip "jiantou".</summary>
    public static Figure MakePower()
    {
        var effect = new EffectBuilder("Power", 1)
            .Picture("arrow", 60, pen => Bits.Arrow(pen, Tone.Hex("#5FE36A")), 3)
            .Skin("default");
        return effect.Clip(
            "jiantou", 1,
            new Flight("arrow 0", 0, 0.8f, Ways.Rise(0, 30, 80, 1.2f)),
            new Flight("arrow 1", 0.1f, 0.9f, Ways.Rise(-44, 40, 70, 0.7f)),
            new Flight("arrow 2", 0.16f, 1, Ways.Rise(44, 40, 70, 0.7f))).Build();
    }

    /// <summary>The light behind a piece of gear: loop "guangxiao".</summary>
    public static Figure MakeGearLight()
    {
        const float round = 1.2f;
        var effect = new EffectBuilder("GearLight", 0.7f)
            .Picture("ring", 110, pen => Bits.Ring(pen, Palette.Sun, 100, 10))
            .Picture("spark", 30, pen => Bits.Spark(pen, Palette.Sun), 3)
            .Skin("default");
        return effect.Clip(
            "guangxiao", round,
            new Flight("ring", 0, round, share =>
            {
                float size = 0.95f + 0.08f * MathF.Sin(share * MathF.Tau);
                return new Shift(0, 0, 0, size, size);
            }),
            new Flight("spark 0", 0, 0.6f, Ways.Pop(-60, 44, 1.1f)),
            new Flight("spark 1", 0.3f, 0.9f, Ways.Pop(64, 20, 0.9f)),
            new Flight("spark 2", 0.6f, round, Ways.Pop(-10, -66, 0.8f))).Build();
    }

    /// <summary>
    /// The light on a hero's seat, by quality: loops "zise_idle", "lvse_idle", "chengse_idle", and "zise_xiaoshi"
    /// and so on when it goes out. The origin is on the ground.
    /// </summary>
    public static Figure MakeSeatLight()
    {
        const float round = 1.6f;
        (string Name, SKColor Colour)[] lights =
            [("zise", Tone.Hex("#B45FFF")), ("lvse", Tone.Hex("#5FE36A")), ("chengse", Tone.Hex("#FF9A2E"))];
        var effect = new EffectBuilder("SeatLight", 0.8f);
        foreach (var (name, colour) in lights)
            effect.Picture($"{name} beam", 260, pen => Bits.Beam(pen, colour))
                .Picture($"{name} ring", 110, pen => Bits.Ring(pen, colour, 100, 12))
                .Picture($"{name} spark", 30, pen => Bits.Spark(pen, colour), 4);
        effect.Skin("default");
        foreach (var (name, _) in lights)
        {
            var sparks = Enumerable.Range(0, 4).Select(i =>
                new Flight($"{name} spark {i}", i * 0.2f, i * 0.2f + 1, Ways.Rise(-54 + i * 36, -20, 130, 0.8f, 5)));
            effect.Clip(
                $"{name}_idle", round,
                [
                    new Flight(
                        $"{name} beam", 0, round,
                        share => new Shift(0, 0, 0, 1.2f + 0.08f * MathF.Sin(share * MathF.Tau), 0.8f)),
                    new Flight($"{name} ring", 0, round, _ => new Shift(0, -4, 0, 1, 0.28f)),
                    .. sparks,
                ]);
            effect.Clip(
                $"{name}_xiaoshi", 0.4f,
                new Flight(
                    $"{name} beam", 0, 0.4f, share => new Shift(0, 0, 0, 1.2f * (1 - share), 0.8f + share * 0.3f)),
                new Flight($"{name} ring", 0, 0.3f, share => new Shift(0, -4, 0, 1 - share, 0.28f * (1 - share))));
        }
        return effect.Build();
    }

    /// <summary>The gate of a dungeon: loops "animation", "blue" and "red".</summary>
    public static Figure MakeGate()
    {
        const float round = 3;
        (string Clip, SKColor Colour)[] gates =
            [("animation", Tone.Hex("#FFB84A")), ("blue", Tone.Hex("#4FB8FF")), ("red", Tone.Hex("#FF5A6A"))];
        var effect = new EffectBuilder("Gate", 0.8f);
        foreach (var (clip, colour) in gates)
            effect.Picture($"{clip} light", 230, pen => Portal(pen, colour))
                .Picture($"{clip} swirl", 150, pen => Swirl(pen, colour), 2)
                .Picture($"{clip} spark", 30, pen => Bits.Spark(pen, colour), 5);
        effect.Skin("default");
        foreach (var (clip, _) in gates)
        {
            var sparks = Enumerable.Range(0, 5).Select(i =>
                new Flight($"{clip} spark {i}", i * 0.45f, i * 0.45f + 1.1f, Ways.Burst(i * 144, 150, 1)));
            effect.Clip(
                clip, round,
                [
                    new Flight(
                        $"{clip} light", 0, round,
                        share => Turned(share, 0, 1 + 0.06f * MathF.Sin(share * MathF.Tau))),
                    new Flight($"{clip} swirl 0", 0, round, share => Turned(share, 120, 1)),
                    new Flight($"{clip} swirl 1", 0, round, share => Turned(share, 240, 0.62f)),
                    .. sparks,
                ]);
        }
        return effect.Build();
    }

    static Shift Turned(float share, float degrees, float size) => new(0, 0, share * degrees, size, size);

    static void Portal(Pen pen, SKColor colour)
    {
        pen.Glow(0, 0, 220, colour, 0.5f);
        pen.Compose(() => pen.Disc(0, 0, 150, colour, new Look { Depth = 10, Rim = 7 }));
        pen.Disc(0, 0, 132, Tone.Mix(Palette.Night, colour, 0.25f), Look.Mark);
    }

    /// <summary>Three arms, so that a third of a turn closes the loop.</summary>
    static void Swirl(Pen pen, SKColor colour)
    {
        for (int i = 0; i < 3; i++)
            pen.At(0, 0, i * 120, () =>
            {
                pen.Smooth("4,-6! 40,-76 104,-62 124,8! 92,-40 44,-44 16,0!", colour.Fade(0.75f), Look.Mark);
                pen.Smooth(
                    "20,-32! 52,-70 98,-52 116,-14! 88,-44 54,-52 28,-22!", Tone.Mix(colour, SKColors.White, 0.6f),
                    Look.Mark);
            });
    }
}
