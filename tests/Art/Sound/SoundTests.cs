using Host;

namespace Art.Tests;

public sealed class SoundTests
{
    const double Tolerance = 1;

    /// <summary>The mixer adds sounds up; each must leave room for others.</summary>
    const float HighestPeak = 0.89f;

    /// <summary>A greater step between two samples is heard as a click.</summary>
    const float Click = 0.02f;

    static IEnumerable<Sound> All => Sounds.Effects.Concat(Sounds.Bosses).Concat(Sounds.Music);

    public static TheoryData<string> Names => [.. All.Select(sound => sound.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Sounds_are_as_loud_as_they_should_be_and_never_clip_or_click(string name)
    {
        var sound = All.Single(sound => sound.Name == name);
        var clip = sound.Make();
        Assert.Equal(sound.Loudness, Loudness.Measure(clip), Tolerance);
        Assert.InRange(clip.Samples.Max(sample => Math.Abs((int)sample)) * SoundClip.Step, 0.05f, HighestPeak);
        for (int channel = 0; channel < 2; channel++)
            Assert.InRange(clip[channel] - clip[^(2 - channel)], -Click, Click);
    }
}
