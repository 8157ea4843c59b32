namespace Art;

/// <summary>
/// A piece as it is written: bars of eight eighths ("-" holds the note before) with their chords. The band plays it.
/// </summary>
sealed record Tune(double BeatsPerMinute, string[] Melody, Harmony[] Chords)
{
    /// <summary>How late off-beats come, as a part of an eighth.</summary>
    public double Swing { get; init; }

    /// <summary>Octaves by which the melody is moved.</summary>
    public int Octave { get; init; }

    public Drums Drums { get; init; } = Drums.Relaxed;

    /// <summary>The loudness of a strummed chord beside the other instruments.</summary>
    public double Strum { get; init; } = 1;

    public double Eighth => 30 / BeatsPerMinute;
    public double Bar => 8 * Eighth;
}

/// <summary>One bar's bass note and the chord over it.</summary>
sealed record Harmony(string Bass, params string[] Notes);

/// <summary>How the drums play.</summary>
enum Drums
{
    None,
    Relaxed,
    Driving,
}
