using Host;
using SkiaSharp;

namespace Art;

/// <summary>Somebody got stronger: light, arrows and stars. The origin is on the ground.</summary>
public static class LevelUpEffects
{
    static readonly SKColor Light = Tone.Hex("#FFD24A");

    /// <summary>Clip "qianmian" in front, "houmian" behind.</summary>
    public static Figure Make()
    {
        var effect = new EffectBuilder("LevelUp")
            .Picture("beam", 260, pen => Bits.Beam(pen, Light))
            .Picture("ring", 110, pen => Bits.Ring(pen, Light, 100, 16), 2)
            .Picture("star", 40, pen => Bits.Star(pen, Light), 6)
            .Picture("arrow", 60, pen => Bits.Arrow(pen, Tone.Hex("#5FE36A")), 3)
            .Skin("default");
        effect.Clip("qianmian", 1.1f, [.. Arrows(), .. Stars()]);
        effect.Clip(
            "houmian", 1.1f,
            new Flight("beam", 0, 1, Ways.Beam()),
            new Flight("ring 0", 0, 0.5f, Ways.Grow(0.2f, 1.1f, y: -6, flat: 0.28f)),
            new Flight("ring 1", 0.22f, 0.8f, Ways.Grow(0.2f, 1.3f, y: -6, flat: 0.28f)));
        return effect.Build();
    }

    static IEnumerable<Flight> Arrows()
    {
        foreach (var (i, x, size) in new[] { (0, 0, 1.3f), (1, -62, 0.9f), (2, 62, 0.9f) })
            yield return new Flight($"arrow {i}", i * 0.1f, 0.8f + i * 0.1f, Ways.Rise(x, -50, 170, size));
    }

    static IEnumerable<Flight> Stars()
    {
        for (int i = 0; i < 6; i++)
        {
            var burst = Ways.Burst(-165 + i * 30, 165, 1, 200, fall: 70);
            yield return new Flight(
                $"star {i}", 0.1f + i % 3 * 0.08f, 0.95f, share => burst(share) + new Shift(0, -90));
        }
    }
}
