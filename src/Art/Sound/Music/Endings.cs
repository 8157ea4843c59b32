using static Art.Envelopes;

namespace Art;

/// <summary>How a fight ends in the words of the piece that was playing, so that each place has an end of its own.</summary>
static class Endings
{
    /// <summary>The first two bars in major, a quarter faster, over a chord that opens with the second.</summary>
    public static Take Won(Tune tune)
    {
        const int Bars = 2;
        var quick = tune with { BeatsPerMinute = tune.BeatsPerMinute * 1.25 };
        var key = tune.Chords[0];
        var take = new Take(Bars * quick.Bar + 1);
        for (int bar = 0; bar < Bars; bar++)
            foreach (var note in Tune.Notes(quick.Melody[bar]))
                take.Ring(bar * quick.Bar + note.At * quick.Eighth, key.InMajor(note.Pitch), 0.2, 0.5, 2);
        foreach (var (at, decay) in new[] { (0, 0.3), (quick.Bar, 0.6) })
        {
            foreach (string note in key.Notes)
                take.Bloom(at, key.InMajor(Pitch.Note(note)), decay, 0.16);
            take.Drop(at, 190, 62, 0.04, 0.1, 0.6);
        }
        return take.Sparkle(quick.Bar + 0.15, 12, root: key.Root).In(0.2);
    }

    /// <summary>The last bar, half as fast, muted and a tone lower.</summary>
    public static Take Lost(Tune tune)
    {
        var slow = tune with { BeatsPerMinute = tune.BeatsPerMinute / 2 };
        var take = new Take(slow.Bar + 0.6);
        foreach (var note in Tune.Notes(slow.Melody[^1]))
            take.Add(new Voice
            {
                At = note.At * slow.Eighth,
                Length = note.Length * slow.Eighth + 0.4,
                Pitch = Steady(Pitch.Hertz(note.Pitch - 2)),
                Wave = Waves.Triangle,
                Level = Struck(0.02, 0.15 + note.Length * 0.12),
                Gain = 0.6,
                Filter = new Filter(1100),
            });
        return take.In(0.2);
    }
}
