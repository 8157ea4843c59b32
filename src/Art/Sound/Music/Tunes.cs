namespace Art;

/// <summary>The five pieces of music. Effects stand a little above them.</summary>
static class Tunes
{
    static readonly Tune home = new(112,
        [
            "E5 - G5 A5 - G5 E5 D5", "D5 - - B4 D5 - G5 -", "C5 - E5 G5 - E5 C5 E5", "A4 - C5 - D5 - E5 -",
            "E5 - G5 A5 - C6 A5 G5", "G5 - E5 - B4 - D5 -", "C5 - D5 E5 - A5 G5 E5", "D5 - - G5 F5 - D5 B4",
        ],
        [
            new("C2", "G4", "C5", "E5"), new("B1", "G4", "B4", "D5"),
            new("A1", "A4", "C5", "E5"), new("F2", "A4", "C5", "F5"),
            new("C2", "G4", "C5", "E5"), new("E2", "G4", "B4", "E5"),
            new("F2", "A4", "C5", "F5"), new("G2", "G4", "B4", "F5"),
        ])
    {
        Swing = 0.08,
    };

    static readonly Tune battle = new(138,
        [
            "A4 - C5 E5 - D5 C5 D5", "E5 - - C5 A4 - G4 -", "F4 - A4 C5 - D5 C5 A4", "G4 - B4 - D5 - E5 -",
            "A4 - C5 E5 - G5 E5 D5", "C5 - E5 - G5 - E5 -", "F5 - E5 D5 - C5 D5 F5", "E5 - - G#4 B4 - E5 -",
        ],
        [
            new("A1", "A4", "C5", "E5"), new("A1", "A4", "C5", "E5"),
            new("F1", "A4", "C5", "F5"), new("G1", "G4", "B4", "D5"),
            new("A1", "A4", "C5", "E5"), new("C2", "G4", "C5", "E5"),
            new("D2", "A4", "D5", "F5"), new("E2", "G#4", "B4", "E5"),
        ])
    {
        Drums = Drums.Driving,
    };

    public static readonly Sound[] All =
    [
        new("普通关卡", -19, () => Band.Play(home)),
        new("Boss关卡", -18, () => Band.Play(battle)),
        new("BGM_role", -20, () => Band.Play(home with { BeatsPerMinute = 92, Drums = Drums.None })),
        new("BGM_shop", -19, () => Band.Play(home with { BeatsPerMinute = 104, Swing = 0.3, Strum = 1.6 })),
        new("BGM_fuben", -18, () => Band.Play(battle with { BeatsPerMinute = 120, Octave = -1 })),
    ];
}
