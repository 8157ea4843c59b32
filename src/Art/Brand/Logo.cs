using Host;
using SkiaSharp;

namespace Art;

/// <summary>The game's name on a shallow arc over crossed bones; a coin stands for the letter o.</summary>
static class Logo
{
    const string Name = "Marrowfel";
    const char CoinLetter = 'o';
    const float CapHeight = 168;
    const float CoinWidth = 138;
    const float CoinRadius = 66;
    const float Gap = 5;

    /// <summary>How far the ends hang, and how far they lean outwards.</summary>
    const float Drop = 46;
    const float Lean = 7;

    public static void AddTo(Sheet sheet) => sheet.Add("logo", new SKRect(-520, -290, 520, 240), Draw,
        body: new SKRect(-500, -270, 500, 220));

    public static void Draw(SKCanvas canvas)
    {
        using var letters = SetLetters(out float width, out var coin);
        canvas.Save();
        canvas.Scale(1000 / (width + 100));
        Bones(canvas);
        using var coinShape = Shapes.Oval(coin.X, coin.Y, CoinRadius, CoinRadius);
        using var name = letters.Join(coinShape);
        Rings(canvas, name);
        Face(canvas, letters);
        var pen = new Pen(canvas) { OuterInk = 7, InnerInk = 0 };
        pen.Compose(() => Currencies.Coin(pen, coin.X, coin.Y, CoinRadius + 4));
        canvas.Restore();
    }

    static SKPath SetLetters(out float width, out SKPoint coin)
    {
        var widths = Name.Select(WidthOf).ToArray();
        width = widths.Sum();
        coin = default;
        var all = new SKPath();
        float left = -width / 2;
        for (int i = 0; i < Name.Length; i++)
        {
            float middle = left + widths[i] / 2;
            float part = middle / (width / 2);
            float y = part * part * Drop;
            left += widths[i];
            if (Name[i] == CoinLetter)
            {
                coin = new SKPoint(middle, y - 56);
                continue;
            }
            using var letter = Lettering.Shape(Name[i], CapHeight, out _)!;
            using var placed = letter.Moved(-letter.TightBounds.MidX, 0).Turned(part * Lean).Moved(middle, y);
            all = all.Join(placed);
        }
        return all;
    }

    static float WidthOf(char letter)
    {
        if (letter == CoinLetter)
            return CoinWidth;
        using var shape = Lettering.Shape(letter, CapHeight, out _)!;
        return shape.TightBounds.Width + 2 * Gap;
    }

    static void Bones(SKCanvas canvas)
    {
        var pen = new Pen(canvas) { OuterInk = 12, InnerInk = 6 };
        using var bone = Shapes.Box(-400, -28, 800, 56, 20)
            .Join(Shapes.Oval(-412, -34, 52, 46)).Join(Shapes.Oval(-412, 34, 52, 46))
            .Join(Shapes.Oval(412, -34, 52, 46)).Join(Shapes.Oval(412, 34, 52, 46));
        using var falling = bone.Turned(31).Moved(0, -60);
        using var rising = bone.Turned(-31).Moved(0, -60);
        var look = new Look { Depth = 16, Rim = 8 };
        pen.Compose(() => pen.Draw(falling, Palette.Cream, look), () => pen.Draw(rising, Palette.Cream, look));
    }

    /// <summary>Ink, violet and deep violet around the name, each also a little lower.</summary>
    static void Rings(SKCanvas canvas, SKPath name)
    {
        var brush = new Brush(canvas);
        Ring(46, 22, Palette.Ink);
        Ring(46, 0, Palette.Ink);
        Ring(33, 6, Tone.Hex("#6D4BE8"));
        Ring(33, 0, Tone.Hex("#9B7BFF"));
        Ring(17, 8, Tone.Hex("#2B1B5E"));
        Ring(17, 0, Tone.Hex("#2B1B5E"));

        void Ring(float width, float drop, SKColor colour)
        {
            using var ring = name.Grown(width).Moved(0, drop);
            brush.Shape(ring, colour);
        }
    }

    static void Face(SKCanvas canvas, SKPath letters)
    {
        var brush = new Brush(canvas);
        brush.Shape(letters, Tone.Hex("#FFFBE0"), Tone.Hex("#FFE36A"), Tone.Hex("#FFC23A"), Tone.Hex("#FF9A2E"),
            Tone.Hex("#F0602E"));
        using var lower = letters.Moved(5, 7);
        using var rim = letters.Without(lower);
        brush.Shape(rim, SKColors.White.Fade(0.85f));
    }
}
