namespace Art;

/// <summary>One tone of a sound.</summary>
sealed record Voice
{
    /// <summary>Seconds from the sound's start.</summary>
    public double At { get; init; }
    public required double Length { get; init; }

    /// <summary>In hertz; noise has none.</summary>
    public Func<double, double> Pitch { get; init; } = Envelopes.Steady(0);
    public required Func<double, double, double> Wave { get; init; }
    public required Func<double, double> Level { get; init; }
    public double Gain { get; init; } = 1;

    /// <summary>From -1, left, to 1, right.</summary>
    public double Pan { get; init; }
    public Filter? Filter { get; init; }
}
