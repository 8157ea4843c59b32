using static Art.Envelopes;

namespace Art;

/// <summary>What the heroes, the turret and the drone fire. Heard all the time, so quiet and short.</summary>
static class Weaponry
{
    public static readonly Sound[] All =
    [
        new("Se_saw", -27, Saw),
        new("Se_pistol", -26, () => Shot(new Take(0.34), 1, 0.05)),
        new("Se_rifle", -25, () => Shot(new Take(0.55), 0.72, 0.085)),
        new("Se_turret", -22, () => Shot(new Take(0.8), 0.55, 0.09)
            .Drop(0, 130, 40, 0.06, 0.12, 0.7)
            .Hiss(0, new Filter(Slide(2600, 200, 0.08)), 0.1, 0.5)
            .In(0.1)),
        new("Se_drone", -28, () => Shot(new Take(0.26), 1.7, 0.035)),
    ];

    /// <summary>A zap with a puff of air and a short kick.</summary>
    static Take Shot(Take take, double pitch, double decay) => take
        .Add(new Voice
        {
            Length = decay * 5,
            Pitch = Slide(1500 * pitch, 130 * pitch, 0.045),
            Wave = Waves.Saw,
            Level = Struck(0.001, decay),
            Gain = 0.55,
            Filter = new Filter(Slide(7000 * pitch, 900 * pitch, 0.06)),
        })
        .Hiss(0, new Filter(Slide(6000 * pitch, 1200 * pitch, 0.04), Passes.Band, 0.8), decay / 2, 0.6)
        .Drop(0, 220 * pitch, 60 * pitch, 0.03, 0.05, 0.7);

    static Take Saw() => new Take(0.34).Add(new Voice
    {
        Length = 0.32,
        Pitch = time => 90 + 50 * Math.Min(1, time / 0.1) + 6 * Math.Sin(Math.Tau * 25 * time),
        Wave = Waves.Saw,
        Level = time => Held(0.02, 0.22, 0.09)(time) * (0.75 + 0.25 * Math.Sin(Math.Tau * 25 * time)),
        Gain = 0.7,
        Filter = new Filter(2600),
    }).Hiss(0.03, 4200, 0.05, 0.16);
}
