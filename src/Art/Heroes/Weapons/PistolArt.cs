namespace Art;

/// <summary>Weapons for one hand; the other supports it.</summary>
static class PistolArt
{
    public static void Blaster(Pen pen, Wearer who)
    {
        Handle(pen);
        pen.Smooth(
            "-18,-24 -8,-28! 50,-28! 54,-22 54,-6 44,-2! -16,-2!", who.Trim,
            new Look { Depth = 6, Rim = 4, Gloss = 0.5f });
        pen.Box(48, -24, 16, 16, 5, Palette.Gunmetal, Look.Small);
        pen.Box(2, -22, 30, 10, 5, who.Accent, Look.Small);
    }

    /// <summary>A garden sprinkler with pressure: a round tank on top, a rose in front.</summary>
    public static void Sprinkler(Pen pen, Wearer who)
    {
        Handle(pen);
        pen.Limb(44, -15, 66, -17, 6, 6, Palette.Steel, Look.Small);
        pen.Smooth("64,-24! 78,-34! 82,-16 78,2! 64,-8!", who.Accent, Look.Small);
        pen.Line("M74-24L74-22M74-16L74-14M74-8L74-6", 3.5f, Palette.Ink);
        pen.Smooth(
            "-18,-22 -8,-26! 46,-26! 52,-20 50,-6 42,-2! -16,-2!", who.Main,
            new Look { Depth = 6, Rim = 4, Gloss = 0.5f });
        pen.Oval(32, -38, 17, 15, Tone.Hex("#6FD8FF"), new Look { Depth = 7, Rim = 3, Gloss = 0.8f });
        pen.Box(25, -58, 14, 9, 4, who.Accent, Look.Small);
    }

    /// <summary>A longer barrel in rings around a glowing cell.</summary>
    public static void Coil(Pen pen, Wearer who)
    {
        Handle(pen);
        pen.Box(46, -22, 30, 13, 5, Palette.Gunmetal, Look.Small);
        pen.Box(54, -27, 8, 23, 4, who.Accent, Look.Small);
        pen.Box(68, -27, 8, 23, 4, who.Accent, Look.Small);
        pen.Smooth(
            "-24,-26! -8,-32 46,-30! 54,-22 54,-6 44,-2! -16,-2!", who.Trim,
            new Look { Depth = 6, Rim = 4, Gloss = 0.5f });
        pen.Box(2, -23, 32, 11, 5, who.Energy, Look.Small);
        pen.Glow(18, -17, 30, who.Energy, 0.5f);
    }

    /// <summary>A bulb with fins and a ball of light at its tip.</summary>
    public static void Ray(Pen pen, Wearer who)
    {
        Handle(pen);
        pen.Smooth("-26,-44! 4,-30! -10,-18!", who.Accent, Look.Small);
        pen.Smooth("-22,-18 -4,-34 28,-30 50,-18 28,-4 -6,-2", who.Trim, new Look { Depth = 6, Rim = 4, Gloss = 0.6f });
        pen.Limb(48, -18, 62, -18, 7, 5, Palette.Gunmetal, Look.Small);
        pen.Oval(46, -18, 4.5f, 13, who.Accent, Look.Small);
        pen.Oval(58, -18, 4.5f, 13, who.Accent, Look.Small);
        pen.Oval(76, -18, 10, 10, who.Energy, new Look { Depth = 4, Rim = 3, Gloss = 0.8f });
        pen.Glow(76, -18, 34, who.Energy, 0.6f);
    }

    static void Handle(Pen pen) => pen.Smooth("-12,-4! 10,-4! 6,28! -16,26!", Palette.Leather, Look.Small);
}
