using SkiaSharp;

namespace Art;

/// <summary>The sign of the program for its window and its file: the skull with the crown on a violet field.</summary>
public static class ProgramIcon
{
    /// <summary>Up to this size the bones would only be noise.</summary>
    const int LargestSmall = 48;

    public static SKBitmap Make(int size)
    {
        var bitmap = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(size / 256f);
        Draw(canvas, isSmall: size <= LargestSmall);
        return bitmap;
    }

    static void Draw(SKCanvas canvas, bool isSmall)
    {
        var brush = new Brush(canvas);
        var field = new SKRect(10, 10, 246, 244);
        brush.Ink(field, 54, 9);
        brush.Box(field, 54, Tone.Hex("#A98BFF"), Palette.Frame, Tone.Hex("#332F78"));
        brush.Inside(field, 54, () => brush.Rays(128, 140, 230, SKColors.White.Fade(0.3f), 12));
        var edge = field;
        edge.Inflate(-5, -5);
        brush.Ring(edge, 49, 5, SKColors.White.Fade(0.7f), SKColors.White.Fade(0.05f));
        if (!isSmall)
            brush.Inside(field, 54, () => Bones(canvas));

        var pen = new Pen(canvas) { OuterInk = isSmall ? 14 : 11, InnerInk = 5 };
        pen.At(128, 156, 0, () => Features.Skull(pen), isSmall ? 1.2f : 1.06f);
        pen.At(128, isSmall ? 60 : 68, 0, () => Features.Crown(pen), isSmall ? 0.74f : 0.66f);
    }

    static void Bones(SKCanvas canvas)
    {
        var pen = new Pen(canvas) { OuterInk = 9, InnerInk = 5 };
        using var bone = Shapes.Box(-96, -13, 192, 26, 10)
            .Join(Shapes.Oval(-98, -15, 22, 20)).Join(Shapes.Oval(-98, 15, 22, 20))
            .Join(Shapes.Oval(98, -15, 22, 20)).Join(Shapes.Oval(98, 15, 22, 20));
        using var falling = bone.Turned(38).Moved(128, 148);
        using var rising = bone.Turned(-38).Moved(128, 148);
        pen.Compose(() => pen.Draw(falling, Palette.Cream), () => pen.Draw(rising, Palette.Cream));
    }
}
