using static Art.Icon;

namespace Art;

/// <summary>Things that stand for a setting or a state.</summary>
static class Things
{
    public static readonly Icon[] All =
    [
        new("clock", Clock),
        new("lock", Lock),
        new("star", pen => pen.Compose(() => pen.Star(0, 6, 82, 40, Tone.Hex("#FFD23A"), Large))),
        new("music", Note),
        new("sound", Speaker),
        new("shake", Phone),
        new("screen", Monitor),
        new("language", Globe),
        new("feedback", Chat),
        new("document", Document),
        new("hand", Hand),
        new("helmet", Helmet),
        new("broken shield", BrokenShield) { ShownAt = 290 },
    ];

    static void Clock(Pen pen) => pen.Compose(() =>
    {
        pen.Disc(0, 0, 82, Palette.Orange, Shiny);
        pen.Disc(0, 0, 58, Palette.OffWhite, Look.Small);
        pen.Line("M0-34L0 2L24 16", 13, Dark);
    });

    internal static void Lock(Pen pen) => pen.Compose(
        () =>
        {
            using var shackle = Shapes.Box(-44, -88, 88, 110, 42).Without(Shapes.Box(-22, -66, 44, 100, 20));
            pen.Draw(shackle, PaleSteel, Shiny);
        },
        () =>
        {
            pen.Box(-66, -18, 132, 98, 24, Palette.Gold, Large);
            pen.Disc(0, 22, 13, Dark, Look.Mark);
            pen.SoftSvg("M-4 28L4 28L7 50L-7 50Z", 2, Dark, Look.Mark);
        });

    static void Note(Pen pen) => pen.Compose(() =>
    {
        using var heads = Shapes.Oval(-42, 54, 32, 26).Join(Shapes.Oval(46, 38, 32, 26));
        using var stems = Shapes.Svg("M-24-70L78-90L78 40L64 40L64-42L-10-24L-10 56L-24 56Z").Grown(2);
        using var all = heads.Join(stems);
        pen.Draw(all, Tone.Hex("#7C6BFF"), Large);
    });

    static void Speaker(Pen pen) => pen.Compose(
        () => pen.SoftSvg("M-80-24L-46-24L-2-64L-2 64L-46 24L-80 24Z", 5, Palette.Quality[2], Large),
        () =>
        {
            pen.Thick("M28-26C44-10 44 10 28 26", 17, Palette.OffWhite, Look.Small);
            pen.Thick("M54-50C84-20 84 20 54 50", 17, Palette.OffWhite, Look.Small);
        });

    static void Monitor(Pen pen) => pen.Compose(
        () => pen.Box(-40, 50, 80, 36, 12, PaleSteel, Large),
        () =>
        {
            pen.Box(-86, -70, 172, 128, 22, Tone.Hex("#7C6BFF"), Large);
            pen.Box(-66, -50, 132, 88, 10, Tone.Hex("#BFE6FF"), Look.Small);
            pen.Line("M-46-14L-46-32L-24-32M46-14L46-32L24-32M-46 4L-46 22L-24 22M46 4L46 22L24 22", 9, Dark);
        });

    static void Phone(Pen pen) => pen.At(0, 0, 14, () => pen.Compose(
        () =>
        {
            pen.Box(-44, -80, 88, 160, 20, Palette.Quality[1], Large);
            pen.Box(-30, -58, 60, 104, 8, Tone.Hex("#DFFBE6"), Look.Small);
            pen.Disc(0, 62, 8, Palette.OffWhite, Look.Mark);
        },
        () =>
        {
            pen.Thick("M-76-36L-66-12L-80 12L-70 36", 12, Palette.OffWhite, Look.Small);
            pen.Thick("M76-36L66-12L80 12L70 36", 12, Palette.OffWhite, Look.Small);
        }));

    static void Globe(Pen pen) => pen.Compose(() =>
    {
        using var ball = Shapes.Oval(0, 0, 82, 82);
        pen.Draw(ball, Palette.Quality[2], Shiny);
        pen.Inside(ball, () =>
        {
            pen.Smooth("-76,-40 -20,-66 8,-44 -10,-14 -36,-4 -44,24 -76,10", Tone.Hex("#5FD84A"),
                new Look { Depth = 6, Rim = 4 });
            pen.Smooth("10,0 44,-18 68,6 54,48 24,66 16,30", Tone.Hex("#5FD84A"), new Look { Depth = 6, Rim = 4 });
        });
    });

    static void Chat(Pen pen) => pen.Compose(() =>
    {
        using var bubble = Shapes.Box(-84, -66, 168, 116, 40).Join(Shapes.Svg("M-50 40L-54 84L0 44Z").Grown(4));
        pen.Draw(bubble, Tone.Hex("#5FD0E8"), Large);
        for (int x = -38; x <= 38; x += 38)
            pen.Disc(x, -8, 12, Palette.OffWhite, Look.Mark);
    });

    static void Document(Pen pen) => pen.Compose(() =>
    {
        pen.Box(-60, -82, 120, 164, 18, Palette.OffWhite, Large);
        pen.Line("M-32-44L32-44M-32-12L32-12M-32 20L32 20M-32 50L6 50", 11, Tone.Hex("#9C8FC4"));
    });

    /// <summary>Points at a place: its finger tip is near the upper left corner of the box.</summary>
    static void Hand(Pen pen) => pen.At(-52, -74, -32, () => pen.Compose(
        () => pen.Box(-34, 118, 92, 44, 14, Palette.Blue, Large),
        () =>
        {
            using var finger = Shapes.Smooth("-18,60! -18,14 0,-4 18,14 18,60!");
            using var palm = Shapes.Smooth("-18,52! 70,56! 74,84 64,124 -22,126! -44,96 -56,74 -40,62 -18,80!");
            using var knuckle = Shapes.Oval(62, 70, 14, 18);
            using var hand = finger.Join(palm).Join(knuckle);
            pen.Draw(hand, Palette.OffWhite, Large);
            pen.Line("M20 58L20 82M44 60L44 84", 6, Tone.Shade(Palette.OffWhite));
        }));

    static void Helmet(Pen pen) => pen.Compose(
        () =>
        {
            pen.Smooth("-80,26! -80,-26 -44,-74 4,-82 54,-66 80,-20 80,26! 0,34", Tone.Hex("#E2574C"), Large);
            pen.Smooth("-10,-84! 0,-92 12,-84! 16,20! -14,20!", Palette.Gold, Look.Small);
        },
        () =>
        {
            pen.Box(-88, 12, 176, 36, 16, PaleSteel, Shiny);
            pen.Smooth("-58,44! 58,44! 46,74 0,80 -46,74", Tone.Hex("#2B2350"), Look.Small);
            pen.Box(-34, 54, 26, 9, 4, Tone.Hex("#7CF0FF"), Look.Mark);
            pen.Box(10, 54, 26, 9, 4, Tone.Hex("#7CF0FF"), Look.Mark);
        });

    static void BrokenShield(Pen pen) => pen.At(0, 0, -8, () =>
    {
        const string Crack = "M-14-84L12-36L-14-6L20 34L-4 86";
        Attributes.Shield(pen);
        pen.Thick(Crack, 15, Palette.Ink, Look.Mark);
        pen.Thick(Crack, 6, Tone.Hex("#2B4A86"), Look.Mark);
    });
}
