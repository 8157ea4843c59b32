using Host;
using SkiaSharp;

namespace Art;

/// <summary>The fire at the camp, where beaten heroes rest and practise.</summary>
public static class CampFire
{
    const float Density = 0.86f;
    const float Beat = 0.13f;
    static readonly SKRect Box = new(-170, -220, 170, 130);
    static readonly SKColor Log = Tone.Hex("#A0623F");
    static readonly SKColor Stone = Tone.Hex("#9A93B8");

    public static Figure Make()
    {
        var figure = new FigureBuilder("Huo", Box, Density)
            .Bone("ground", null, 0, 0)
            .Bone("back", null, 0, -16)
            .Bone("flame", null, 0, -16)
            .Bone("core", null, 0, -18)
            .Bone("spark", null, -18, -60)
            .Bone("spark2", null, 20, -56)
            .Bone("light", null, 0, -50);
        figure.Group(("light", pen => pen.Glow(0, -50, 145, Tone.Hex("#FF9A3E"), 0.42f)));
        figure.Group(("spark", pen => pen.Disc(-18, -60, 5, Tone.Hex("#FFC23A"), Look.Small)));
        figure.Group(("spark2", pen => pen.Disc(20, -56, 4, Tone.Hex("#FF9A3E"), Look.Small)));
        figure.Group(("ground", Stones));
        figure.Group(("back", pen => pen.Smooth(
            "-46,-10! -60,-48 -40,-86! -32,-64 -14,-134! 6,-84 18,-104! 30,-74 42,-92! 60,-46 "
                + "46,-10! 0,0", Tone.Hex("#F0502E"))));
        figure.Group(("flame", pen => pen.Smooth(
            "-32,-12! -42,-42 -26,-70! -18,-50 4,-104! 16,-60 30,-72! 42,-38 "
                + "32,-12! 0,-4", Tone.Hex("#FF9A2E"), Look.Mark)));
        figure.Group(("core", pen =>
            pen.Smooth(
                "-18,-14! -24,-34 -10,-48! -2,-36 6,-66! 16,-40 24,-34 18,-14! 0,-8", Tone.Hex("#FFF0A0"),
                Look.Mark)));
        figure.Group(("ground", Logs));
        figure.Skin("default");
        AddClips(figure.Rig);
        return figure.Build();
    }

    static void Stones(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (-64, -6, 15f), (-36, -14, 13f), (38, -14, 13f), (66, -6, 15f) })
            pen.Oval(x, y, size * 1.2f, size, Tone.Shade(Stone, 0.3f), Look.Small);
    }

    static void Logs(Pen pen)
    {
        pen.Limb(-50, 4, 34, -20, 12, 11, Tone.Shade(Log, 0.3f), Look.Small);
        pen.Limb(50, 4, -30, -18, 12, 11, Log, Look.Small);
        pen.Disc(52, 4, 9, Tone.Lit(Log, 0.9f), Look.Small);
        pen.Disc(-52, 4, 9, Tone.Lit(Log, 0.7f), Look.Small);
        foreach (var (x, size) in new[] { (-78, 12f), (-22, 13f), (8, 12f), (80, 12f) })
            pen.Oval(x, 12, size * 1.25f, size, Stone, Look.Small);
    }

    /// <summary>Three tongues that lick in turns, and sparks that rise.</summary>
    static void AddClips(Rig rig)
    {
        foreach (string name in new[] { "idle", "animation" })
        {
            var clip = rig.Clip(name, Beat * 12);
            for (int i = 0; i <= 12; i++)
                clip.Key(
                    i * Beat,
                    ("back", Lick(i, 0)), ("flame", Lick(i, 1)), ("core", Lick(i, 2)),
                    ("spark", Drift(i % 12 / 11f, -16)), ("spark2", Drift((i + 6) % 12 / 11f, 18)),
                    ("light", new Shift(0, 0, 0, 1 + 0.05f * (i % 3), 1 + 0.05f * (i % 3))));
        }
    }

    static Shift Lick(int beat, int tongue)
    {
        float wave = MathF.Sin((beat + tongue * 1.4f) * MathF.Tau / 4);
        float lean = MathF.Sin((beat + tongue) * MathF.Tau / 6);
        return new Shift(0, 0, lean * 4, 1 - wave * 0.06f, 1 + wave * 0.13f);
    }

    static Shift Drift(float share, float side)
    {
        float size = share is 0 or 1 ? 0 : 1.2f - share;
        return new Shift(side * share, -110 * share, 0, size, size);
    }
}
