using System.Globalization;

namespace Art;

/// <summary>Notes by name ("C4", "G#4"), as numbers of half-tones and in hertz.</summary>
static class Pitch
{
    const string Steps = "C D EF G A B";
    const double ConcertA = 440;
    const int NumberOfA = 69;

    public static int Note(string name)
    {
        int octave = int.Parse(name[^1..], CultureInfo.InvariantCulture);
        int sharp = name.Contains('#') ? 1 : 0;
        return 12 * (octave + 1) + Steps.IndexOf(name[0]) + sharp;
    }

    public static double Hertz(double note) => ConcertA * Math.Pow(2, (note - NumberOfA) / 12);

    public static double Hertz(string name) => Hertz(Note(name));
}
