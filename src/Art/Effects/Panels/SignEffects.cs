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
}
