using Host;
using SkiaSharp;

namespace Art;

/// <summary>Treasure chests that hop about and burst into coins when they are beaten.</summary>
public static class Chests
{
    const float Density = 0.86f;
    const int CoinCount = 7;
    static readonly SKRect Box = new(-150, -250, 150, 40);
    static readonly Look Wood = new() { Depth = 11, Rim = 6, BackLight = 0.45f };
    static readonly Look Fitting = new() { Depth = 5, Rim = 4, Gloss = 0.5f };

    public static readonly Chest[] All =
    [
        new("BS_small_mainbox1_Ani", Tone.Hex("#B8693A"), Palette.Gold, Tone.Hex("#4FE38A"), Tone.Hex("#D8FF9A")),
        new(
            "BS_small_mainbox2_Ani", Tone.Hex("#4F62D0"), Tone.Hex("#DCE4F7"), Tone.Hex("#FF5FA0"),
            Tone.Hex("#9FF3FF")),
    ];

    public static Figure Make(Chest chest)
    {
        var figure = new FigureBuilder(chest.Name, Box, Density)
            .Bone("body", null, 0, 0)
            .Bone("box", "body", 0, 0)
            .Bone("lid", "body", 66, -74)
            .Bone("middle", "body", 0, -56)
            .Bone("muzzle", "body", -40, -70)
            .Bone("top", null, 0, -170);
        for (int i = 0; i < CoinCount; i++)
            figure.Bone($"coin{i}", "body", (i - CoinCount / 2) * 11, -46);

        for (int i = 0; i < CoinCount; i++)
        {
            float x = (i - CoinCount / 2) * 11;
            figure.Group(($"coin{i}", pen => Coins.Draw(pen, x, -46, 16)));
        }
        figure.Group(("box", pen => Inside(pen, chest)));
        figure.Group(("lid", pen => Lid(pen, chest)));
        figure.Group(("box", pen => Front(pen, chest)));
        figure.Skin("default");
        AddClips(figure.Rig);
        return figure.Build();
    }

    static void Inside(Pen pen, Chest chest)
    {
        pen.Smooth("-66,-92! 66,-92! 66,-40! -66,-40!", Palette.Night, Look.Flat);
        foreach (int x in new[] { -30, 8 })
        {
            pen.Oval(x, -78, 10, 10, chest.Eyes, Look.Mark);
            pen.Oval(x - 3, -78, 4, 7, Palette.Ink, Look.Mark);
        }
        pen.Glow(-11, -78, 60, chest.Eyes, 0.35f);
    }

    static void Lid(Pen pen, Chest chest)
    {
        using var lid = Shapes.Smooth("-74,-88! -72,-124 -44,-142 0,-146 44,-142 72,-124 74,-88!");
        pen.Draw(lid, chest.Main, Wood);
        pen.Inside(lid, () => pen.Line("M-80 -112L80 -112", 4.5f, Tone.Shade(chest.Main, 1)));
        foreach (int x in new[] { -44, 44 })
            pen.At(x, 0, 0, () => pen.Smooth("-9,-88! -8,-139! 8,-140! 9,-88!", chest.Bands, Fitting));
        pen.Box(-78, -96, 156, 13, 5, chest.Bands, Fitting);
        foreach (int x in new[] { -56, -36, -16, 4, 24, 44 })
            pen.At(x, -84, 0, () => pen.Smooth("-7,0! 7,0! 0,13!", Palette.OffWhite, Look.Mark));
    }

    static void Front(Pen pen, Chest chest)
    {
        using var front = Shapes.Smooth("-74,-66! 74,-66! 70,0! -70,0!", 0.1f);
        pen.Draw(front, chest.Main, Wood);
        pen.Inside(front, () => pen.Line("M-80 -44L80 -44M-80 -22L80 -22", 4.5f, Tone.Shade(chest.Main, 1)));
        foreach (int x in new[] { -44, 44 })
            pen.Box(x - 9, -66, 18, 66, 3, chest.Bands, Fitting);
        pen.Box(-78, -72, 156, 13, 5, chest.Bands, Fitting);
        pen.Smooth("-20,-74! 20,-74! 20,-44 0,-30 -20,-44", chest.Bands, Fitting);
        pen.Disc(0, -55, 10, chest.Gem, Fitting);
    }

    static void AddClips(Rig rig)
    {
        rig.Clip("idle", 1.6f)
            .Key(0)
            .Key(0.5f, ("body", new Shift(0, 0, 0, 1.03f, 0.96f)), ("lid", new Shift(0, 0, 7)))
            .Key(0.8f, ("lid", new Shift(0, 0, 1)))
            .Key(1.6f);
        var crouch = ("body", new Shift(0, 0, 0, 1.12f, 0.84f));
        rig.Clip("move", 0.6f)
            .Key(0, crouch)
            .Key(0.14f, ("body", new Shift(0, -18, -6, 0.94f, 1.1f)), ("lid", new Shift(0, 0, 4)))
            .Key(0.32f, ("body", new Shift(0, -32, 0)), ("lid", new Shift(0, 0, 18)))
            .Key(0.6f, crouch);
        rig.Clip("hit", 0.3f)
            .Key(0)
            .Key(0.08f, ("body", new Shift(10, -6, 9, 0.95f, 1.05f)), ("lid", new Shift(2, -6, 22)))
            .Key(0.18f, ("body", new Shift(4, 0, -4)), ("lid", new Shift(0, 0, 3)))
            .Key(0.3f);
        rig.Clip("attack", 0.66f)
            .Key(0)
            .Key(0.22f, ("body", new Shift(12, 0, 9, 1.05f, 0.95f)), ("lid", new Shift(0, -2, 44)))
            .Key(0.34f, ("body", new Shift(-46, -12, -12)), ("lid", new Shift(0, -2, 40)))
            .Key(0.4f, ("body", new Shift(-50, 0, -8, 1.08f, 0.92f)))
            .Key(0.66f)
            .Event(0.39f, Pose.Fires);
        AddBurst(rig);
    }

    /// <summary>The chest swells, its lid flies off, and coins spray to all sides.</summary>
    static void AddBurst(Rig rig)
    {
        var clip = rig.Clip("die", 0.9f)
            .Key(0)
            .Key(0.12f, ("body", new Shift(0, 0, 0, 1.14f, 0.84f)))
            .Key(0.22f, ("body", new Shift(0, 0, 0, 0.92f, 1.14f)), ("lid", new Shift(0, -4, 14)));
        foreach (float share in new[] { 0.25f, 0.5f, 0.75f, 1 })
        {
            var moves = new List<(string, Shift)>
            {
                ("box", new Shift(0, 0, 0, 1 - share * share, 1 - share * share)),
                (
                    "lid",
                    new Shift(
                        90 * share, -330 * share + 270 * share * share, 220 * share, 1 - share * share,
                        1 - share * share)),
            };
            for (int i = 0; i < CoinCount; i++)
                moves.Add(($"coin{i}", Fly(i, share)));
            clip.Key(0.22f + 0.68f * share, moves.ToArray());
        }
    }

    static Shift Fly(int coin, float share)
    {
        float side = (coin - CoinCount / 2) * 46;
        float height = 190 + coin * 37 % 60;
        float size = 1 - share * share * share;
        return new Shift(side * share, -3 * height * share * (1 - share * 0.8f), side * 4 * share, size, size);
    }
}
