using SkiaSharp;

namespace Art;

/// <summary>
/// Eyes and mouths, drawn around the middle of the face and looking towards the heroes. A clip asks for a mood;
/// each mood is a face of its own.
/// </summary>
static class MonsterFace
{
    /// <summary>At rest; a moment with closed lids; hurt; with the mouth torn open.</summary>
    public const string Open = "open";
    public const string Blink = "blink";
    public const string Shut = "shut";
    public const string Roar = "roar";

    /// <summary>Hurt for good; what only an end shows comes with it.</summary>
    public const string Fallen = "fallen";

    /// <summary>All others: for what ends before its owner does, such as a flame.</summary>
    public const string Alive = $"{Open} {Blink} {Shut} {Roar}";

    public static readonly string[] Moods = [Open, Blink, Shut, Roar];

    static readonly SKColor Throat = Tone.Hex("#4A1238");
    static readonly SKColor Tongue = Tone.Hex("#FF5C7A");
    static readonly Look EyeBall = new() { Depth = 5, Rim = 0, BackLight = 0 };

    public static void DrawEyes(Pen pen, Monster monster, string mood)
    {
        var lid = Tone.Shade(monster.Main, 0.45f);
        var iris = Tone.Mix(monster.Accent, Palette.Gold, 0.35f);
        foreach (var (x, y, radius) in Places(monster.Eyes))
            pen.At(x, y, 0, () =>
            {
                if (mood is Blink or Shut)
                    ClosedEye(pen, radius, Tone.Lit(monster.Main, 0.5f), mood == Shut, isLeft: x <= 2);
                else
                    OpenEye(pen, radius, iris, monster.Eyes == Eyes.Sleepy && mood == Open ? lid : null);
            });
        if (monster.Eyes == Eyes.Angry || mood == Roar && monster.Eyes != Eyes.Three)
            Brows(pen, monster);
    }

    static (float X, float Y, float Radius)[] Places(Eyes eyes) => eyes switch
    {
        Eyes.One => [(2, -10, 27)],
        Eyes.Three => [(-25, -4, 13), (2, -17, 15), (27, -5, 12)],
        _ => [(-20, -8, 17), (20, -9, 15)],
    };

    static void OpenEye(Pen pen, float radius, SKColor iris, SKColor? lid)
    {
        using var ball = Shapes.Oval(0, 0, radius, radius * 1.08f);
        pen.Draw(ball, Palette.OffWhite, EyeBall);
        pen.Inside(ball, () =>
        {
            float look = radius * -0.3f;
            pen.Oval(look, radius * 0.1f, radius * 0.6f, radius * 0.66f, Tone.Shade(iris, 0.8f), Look.Mark);
            pen.Oval(look, radius * 0.16f, radius * 0.5f, radius * 0.54f, iris, Look.Mark);
            pen.Oval(look - 1, radius * 0.1f, radius * 0.33f, radius * 0.44f, Palette.Ink, Look.Mark);
            pen.Disc(radius * -0.48f, radius * -0.2f, radius * 0.19f, SKColors.White, Look.Mark);
            pen.Disc(radius * -0.1f, radius * 0.36f, radius * 0.1f, SKColors.White, Look.Mark);
            if (lid == null)
                return;
            pen.Box(radius * -1.2f, radius * -1.3f, radius * 2.4f, radius * 1.2f, 0, lid.Value, Look.Mark);
            pen.Box(-radius, radius * -0.22f, radius * 2, 4.5f, 2, Palette.Ink, Look.Mark);
        });
    }

    /// <summary>A lid over the whole eye: calm with a bow, hurt with an angle that points to the nose.</summary>
    static void ClosedEye(Pen pen, float radius, SKColor lid, bool isHurt, bool isLeft)
    {
        pen.Oval(0, 0, radius, radius * 1.08f, lid, EyeBall);
        string line = (isHurt, isLeft) switch
        {
            (false, _) => "M-0.7 0.1Q0 0.6 0.7 0.1",
            (true, true) => "M-0.55 -0.45L0.5 0.05L-0.55 0.5",
            (true, false) => "M0.55 -0.45L-0.5 0.05L0.55 0.5",
        };
        using var drawn = Shapes.Svg(line);
        using var sized = drawn.Scaled(radius, radius);
        pen.Line(sized, 5, Palette.Ink);
    }

    static void Brows(Pen pen, Monster monster)
    {
        var colour = Tone.Shade(monster.Main, 1.35f);
        float lift = monster.Eyes == Eyes.One ? -12 : 0;
        pen.At(0, lift, 0, () =>
        {
            pen.Smooth("-46,-32! -43,-43! -1,-21! -4,-9!", colour, Look.Mark);
            pen.Smooth("43,-33! 41,-43! 3,-21! 6,-9!", colour, Look.Mark);
        });
    }

    public static void DrawMouth(Pen pen, Mouth mouth, string mood)
    {
        if (mood == Roar)
            Maw(pen, mouth, "-33,12! 0,18 33,11! 29,42 0,54 -29,42", 53);
        else if (mood == Shut)
            pen.Line("M-22 28L-11 20L0 28L11 20L22 27", 5.5f, Palette.Ink);
        else
            Calm(pen, mouth);
    }

    static void Calm(Pen pen, Mouth mouth)
    {
        switch (mouth)
        {
            case Mouth.Fangs:
                Maw(pen, mouth, "-31,16! 0,21 31,15! 23,37 0,43 -23,37", 43);
                break;
            case Mouth.Grin:
                pen.Line("M-28 16Q0 40 28 14", 5.5f, Palette.Ink);
                pen.Smooth("-17,27! -4,30! -11,41!", Palette.OffWhite, Look.Mark);
                pen.Smooth("7,30! 19,25! 16,38!", Palette.OffWhite, Look.Mark);
                break;
            case Mouth.Tusks:
                pen.Line("M-26 26Q0 16 26 25", 5.5f, Palette.Ink);
                Tusks(pen);
                break;
            case Mouth.Round:
                pen.Oval(0, 28, 12, 14, Throat, Look.Flat);
                pen.Oval(0, 36, 7, 5, Tongue, Look.Mark);
                break;
            case Mouth.Stitched:
                pen.Line("M-26 24L26 22", 5, Palette.Ink);
                Stitches(pen);
                break;
        }
    }

    /// <summary>An open mouth; what it shows depends on the kind.</summary>
    static void Maw(Pen pen, Mouth mouth, PathText points, float bottom)
    {
        using var opening = Shapes.Smooth(points);
        pen.Draw(opening, Throat, Look.Flat);
        pen.Inside(opening, () =>
        {
            pen.Oval(-1, bottom, 17, 11, Tongue, Look.Mark);
            if (mouth is Mouth.Fangs or Mouth.Grin)
                foreach (int x in new[] { -22, -7, 8, 23 })
                    pen.At(x, 13, 0, () => pen.Smooth("-7.5,0! 7.5,0! 0,17!", Palette.OffWhite, Look.Mark));
        });
        if (mouth == Mouth.Tusks)
            Tusks(pen);
        if (mouth == Mouth.Stitched)
            Stitches(pen);
    }

    static void Tusks(Pen pen)
    {
        pen.Smooth("-25,27! -11,25! -20,3!", Palette.OffWhite, Look.Small);
        pen.Smooth("13,25! 26,27! 22,4!", Palette.OffWhite, Look.Small);
    }

    static void Stitches(Pen pen)
    {
        for (int i = -2; i <= 2; i++)
            pen.Line($"M{i * 10} 17L{i * 10} 30", 4, Palette.Ink);
    }
}
