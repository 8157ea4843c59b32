using static Art.Envelopes;

namespace Art;

/// <summary>How a fight or a spin ends.</summary>
static class Outcomes
{
    public static readonly Sound[] All =
    [
        new("Se_win", -16, () => Win(new Take(2.3), 0).In(0.2)),
        // It begins with the boss's last cry, and its first chord falls together with the blast.
        new("Se_bosswin", -15, BossWin),
        new("Se_lose", -19, Lose),
    ];

    static Take Win(Take take, double at)
    {
        string[] notes = ["C5", "E5", "G5", "C6", "E6"];
        take.Run(at, 0.085, 0.16, 0.5, 2, notes);
        for (int i = 0; i < notes.Length; i++)
            take.Add(new Voice
            {
                At = at + i * 0.085,
                Length = 0.25,
                Pitch = Steady(Pitch.Hertz(notes[i])),
                Wave = Waves.Square,
                Level = Struck(0.002, 0.06),
                Gain = 0.13,
                Filter = new Filter(4200),
            });
        return take
            .Chord(at + 0.45, 0.5, 0.2, "C4", "G4", "E5", "C6", "G6")
            .Run(at + 0.45, 0, 0.34, 0.18, 3.01, "C5", "G5", "E6", "C7")
            .Sparkle(at + 0.6, 12)
            .Drop(at + 0.45, 190, 62, 0.04, 0.1, 0.6);
    }

    /// <summary>A roll of drums, the win, and two more chords.</summary>
    static Take BossWin()
    {
        var take = new Take(4.2);
        for (int i = 0; i < 14; i++)
            take.Hiss(i * 0.045, 1900, 0.03, 0.2 + i * 0.03, i % 2 * 0.4 - 0.2)
                .Drop(i * 0.045, 210, 150, 0.02, 0.03, 0.25);
        Win(take, 0.66);
        return take
            .Chord(2, 0.3, 0.2, "F4", "C5", "A5", "F6")
            .Chord(2.4, 0.55, 0.22, "G4", "D5", "B5", "G6")
            .Drop(2, 190, 62, 0.04, 0.1, 0.6)
            .Drop(2.4, 190, 55, 0.05, 0.14, 0.7)
            .In(0.22);
    }

    /// <summary>Three soft notes that fall.</summary>
    static Take Lose()
    {
        var take = new Take(2);
        string[] notes = ["G4", "D#4", "C4"];
        for (int i = 0; i < notes.Length; i++)
            take.Add(new Voice
            {
                At = i * 0.32,
                Length = 0.9,
                Pitch = Steady(Pitch.Hertz(notes[i])),
                Wave = Waves.Triangle,
                Level = Struck(0.02, i == 2 ? 0.4 : 0.2),
                Gain = 0.6,
                Filter = new Filter(1100),
            });
        return take.In(0.2);
    }
}
