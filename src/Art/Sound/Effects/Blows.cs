using static Art.Envelopes;

namespace Art;

/// <summary>Hits and ends in battle.</summary>
static class Blows
{
    public static readonly Sound[] All =
    [
        // At every hit: it must never be in the foreground.
        new("Se_battleD", -27, () => new Take(0.16).Hiss(0, 1500, 0.018, 0.6).Drop(0, 180, 90, 0.02, 0.022, 0.8)),

        new("SE_DIE_normal", -23, () => new Take(0.5)
            .Drop(0, 500, 120, 0.06, 0.06, 0.8)
            .Hiss(0.02, 1900, 0.02, 0.5)
            .In(0.08, 0.6)),

        new("SE_DIE_boss", -14, () => Explosion(new Take(2.2), 0.75)),
    ];

    /// <summary>A thump from below, a rush that darkens, a crack, and debris.</summary>
    static Take Explosion(Take take, double pitch)
    {
        take.Drop(0, 150 * pitch, 34 * pitch, 0.09, 0.3, 1.1)
            .Hiss(0, new Filter(Slide(5200 * pitch, 160 * pitch, 0.16)), 0.3, 1.1)
            .Hiss(0, new Filter(2500, Passes.High), 0.012, 0.8);
        for (int i = 0; i < 12; i++)
            take.Hiss(
                0.14 + i * 0.08 + i % 3 * 0.02, 900 * pitch + i % 4 * 700, 0.014, 0.28 - i * 0.018, i % 2 * 1.4 - 0.7);
        return take.Drive(1.5f).In(0.14, 1.1);
    }
}
