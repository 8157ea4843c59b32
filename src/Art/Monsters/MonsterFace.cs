using SkiaSharp;

namespace Art;

/// <summary>Eyes and mouths, drawn around the middle of the face and looking towards the heroes.</summary>
static class MonsterFace
{
    static readonly SKColor Throat = Tone.Hex("#4A1238");
    static readonly SKColor Tongue = Tone.Hex("#FF5C7A");
    static readonly Look EyeBall = new() { Depth = 5, Rim = 0, BackLight = 0 };

    public static void Draw(Pen pen, Monster monster)
    {
        DrawEyes(pen, monster);
        DrawMouth(pen, monster.Mouth);
    }

    public static void DrawEyes(Pen pen, Monster monster)
    {
        var iris = Tone.Mix(monster.Accent, Palette.Gold, 0.35f);
        foreach (var (x, y, radius) in Places(monster.Eyes))
            Eye(pen, x, y, radius, iris);
        var lid = Tone.Shade(monster.Main, 0.45f);
        if (monster.Eyes == Eyes.Sleepy)
        {
            Lid(pen, -20, -8, 17, lid);
            Lid(pen, 20, -9, 15, lid);
        }
        if (monster.Eyes == Eyes.Angry)
        {
            var brow = Tone.Shade(monster.Main, 1.35f);
            pen.Smooth("-46,-32! -43,-43! -1,-21! -4,-9!", brow, Look.Mark);
            pen.Smooth("43,-33! 41,-43! 3,-21! 6,-9!", brow, Look.Mark);
        }
    }

    static (float X, float Y, float Radius)[] Places(Eyes eyes) => eyes switch
    {
        Eyes.One => [(2, -10, 27)],
        Eyes.Three => [(-25, -4, 13), (2, -17, 15), (27, -5, 12)],
        _ => [(-20, -8, 17), (20, -9, 15)],
    };

    static void Eye(Pen pen, float x, float y, float radius, SKColor iris)
    {
        using var ball = Shapes.Oval(x, y, radius, radius * 1.08f);
        pen.Draw(ball, Palette.OffWhite, EyeBall);
        pen.Inside(ball, () =>
        {
            float look = x - radius * 0.3f;
            pen.Oval(look, y + radius * 0.1f, radius * 0.6f, radius * 0.66f, Tone.Shade(iris, 0.8f), Look.Mark);
            pen.Oval(look, y + radius * 0.16f, radius * 0.5f, radius * 0.54f, iris, Look.Mark);
            pen.Oval(look - 1, y + radius * 0.1f, radius * 0.33f, radius * 0.44f, Palette.Ink, Look.Mark);
            pen.Oval(x - radius * 0.48f, y - radius * 0.2f, radius * 0.19f, radius * 0.19f, SKColors.White, Look.Mark);
            pen.Oval(x - radius * 0.1f, y + radius * 0.36f, radius * 0.1f, radius * 0.1f, SKColors.White, Look.Mark);
        });
    }

    static void Lid(Pen pen, float x, float y, float radius, SKColor colour)
    {
        using var ball = Shapes.Oval(x, y, radius, radius * 1.08f);
        pen.Inside(ball, () => pen.Box(x - radius * 1.2f, y - radius * 1.3f, radius * 2.4f, radius * 1.2f, 0, colour, Look.Mark));
        pen.Box(x - radius, y - radius * 0.22f, radius * 2, 4.5f, 2, Palette.Ink, Look.Mark);
    }

    static void DrawMouth(Pen pen, Mouth mouth)
    {
        switch (mouth)
        {
            case Mouth.Fangs:
                Fangs(pen);
                break;
            case Mouth.Grin:
                pen.Line("M-28 16Q0 40 28 14", 5.5f, Palette.Ink);
                pen.Smooth("-17,27! -4,30! -11,41!", Palette.OffWhite, Look.Mark);
                pen.Smooth("7,30! 19,25! 16,38!", Palette.OffWhite, Look.Mark);
                break;
            case Mouth.Tusks:
                pen.Line("M-26 26Q0 16 26 25", 5.5f, Palette.Ink);
                pen.Smooth("-25,27! -11,25! -20,3!", Palette.OffWhite, Look.Small);
                pen.Smooth("13,25! 26,27! 22,4!", Palette.OffWhite, Look.Small);
                break;
            case Mouth.Round:
                pen.Oval(0, 28, 12, 14, Throat, Look.Flat);
                pen.Oval(0, 36, 7, 5, Tongue, Look.Mark);
                break;
            case Mouth.Stitched:
                pen.Line("M-26 24L26 22", 5, Palette.Ink);
                for (int i = -2; i <= 2; i++)
                    pen.Line($"M{i * 10} 17L{i * 10} 30", 4, Palette.Ink);
                break;
        }
    }

    static void Fangs(Pen pen)
    {
        using var mouth = Shapes.Smooth("-31,16! 0,21 31,15! 23,37 0,43 -23,37");
        pen.Draw(mouth, Throat, Look.Flat);
        pen.Inside(mouth, () =>
        {
            pen.Oval(-1, 43, 16, 10, Tongue, Look.Mark);
            foreach (float x in new[] { -22f, -7f, 8f, 22f })
                pen.Mark(Shapes.Smooth("-7.5,13! 7.5,13! 0,30!").Moved(x, 0), Palette.OffWhite);
        });
    }
}
