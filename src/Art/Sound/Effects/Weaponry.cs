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
        new("Se_sharksaw", -27, SharkSaw),
        new("Se_longsaw", -27, () => new Take(0.36).Tone(0, _ => 82, Waves.Saw, 0.32, 1200)
            .Tone(0, _ => 84, Waves.Saw, 0.32, 1200)),
        new("Se_discsaw", -28, () => new Take(0.34)
            .Tone(0, time => 620 + 280 * time / 0.3, Waves.Bell(2.76, 1.5, 0.3), 0.3, 9000).Hiss(0, 5000, 0.05, 0.3)),
        new("Se_sprinkler", -27, Sprinkler),
        new("Se_coil", -27, Spark),
        new("Se_ray", -28, () => new Take(0.22).Tone(
            0, time => (time < 0.06 ? 400 + 1400 * time / 0.06 : 1800 - 1200 * (time - 0.06) / 0.12)
                * (1 + 0.03 * Math.Sin(Math.Tau * 30 * time)), Waves.Sine, 0.18, 12000)
            .Drop(0, 260, 80, 0.02, 0.025, 0.3)),
        new("Se_gramophone", -25, () => new Take(0.4).Tone(0, _ => 440, Waves.Saw, 0.36,
            time => time < 0.1 ? 500 + 17000 * time : 700 + 1500 * Math.Exp(-(time - 0.1) / 0.07))),
        new("Se_beam", -27, () => new Take(0.3).Tone(0, _ => 294, Waves.Saw, 0.25, time => 500 + 14000 * time)
            .Tone(0, _ => 441, Waves.Saw, 0.25, time => 500 + 14000 * time)),
        new("Se_rail", -24, () => new Take(0.7).Hiss(0, 3800, 0.004, 0.6).Drop(0.06, 120, 40, 0.05, 0.09, 1)
            .Ring(0.06, 74, 0.14, 0.3, 2.76)),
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

    /// <summary>A lower saw that snaps at each of its teeth.</summary>
    static Take SharkSaw()
    {
        var take = new Take(0.36).Tone(0, time => 70 + 5 * Math.Sin(Math.Tau * 25 * time), Waves.Saw, 0.32, 900);
        for (int tooth = 0; tooth < 4; tooth++)
            take.Hiss(tooth / 12.0, 2400, 0.012, 1);
        return take;
    }

    static Take Sprinkler()
    {
        var take = new Take(0.3).Hiss(0, 3000, 0.03, 0.3);
        for (int drop = 0; drop < 4; drop++)
            take.Drop(drop * 0.035, 900, 300, 0.02, 0.022, 0.6);
        return take;
    }

    static Take Spark()
    {
        var take = new Take(0.26).Tone(0, _ => 60, Waves.Square, 0.2, 900);
        for (int burst = 0; burst < 6; burst++)
            take.Hiss(burst * 0.03, new Filter(6000, Passes.High), 0.008, 0.8);
        return take;
    }

    static Take Tone(
        this Take take, double at, Func<double, double> pitch, Func<double, double, double> wave, double length,
        double cutOff) => take.Tone(at, pitch, wave, length, Steady(cutOff));

    /// <summary>A held tone under a filter.</summary>
    static Take Tone(
        this Take take, double at, Func<double, double> pitch, Func<double, double, double> wave, double length,
        Func<double, double> cutOff) => take.Add(new Voice
        {
            At = at,
            Length = length,
            Pitch = pitch,
            Wave = wave,
            Level = Held(0.012, length * 0.6, length * 0.38),
            Gain = 0.5,
            Filter = new Filter(cutOff),
        });
}
