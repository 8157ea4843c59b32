using SkiaSharp;

namespace Art;

/// <summary>The canyon's landmark: skull and ribs of a beast as large as a hill, half sunk in the sand.</summary>
static class GiantBones
{
    static readonly SKColor Bone = Tone.Hex("#FFF0D6");
    static readonly SKColor Hollow = Tone.Hex("#6E3348");
    static readonly Look Large = new() { Depth = 20, Rim = 6, BackLight = 0, Shadow = Tone.Hex("#D9A48C") };

    public static void Draw(Pen pen)
    {
        for (int i = 4; i >= 0; i--)
            Rib(pen, 1000 + i * 62, 1 - i * 0.11f);
        pen.At(810, 770, -4, () => Skull(pen));
    }

    static void Rib(Pen pen, float x, float size) => pen.At(x, 800, 0, () =>
        pen.Smooth("-10,0! 6,-110 60,-186 128,-206! 84,-160 42,-96 22,0!", Bone, Large), size);

    static void Skull(Pen pen)
    {
        pen.Smooth("-92,-168! -150,-176 -196,-222 -206,-300! -160,-250 -112,-244 -52,-226!", Bone, Large);
        pen.Smooth("92,-168! 150,-176 196,-222 206,-300! 160,-250 112,-244 52,-226!", Bone, Large);
        pen.Smooth(
            "-112,-150 -86,-226 0,-250 86,-226 112,-150 96,-92 62,-66 56,20! -56,20! -62,-66 -96,-92", Bone, Large);
        pen.Smooth("-92,-132 -62,-156 -22,-126 -28,-92 -66,-86", Hollow, Look.Mark);
        pen.Smooth("92,-132 62,-156 22,-126 28,-92 66,-86", Hollow, Look.Mark);
        pen.Smooth("-16,-50! -4,-78 -4,-48!", Hollow, Look.Mark);
        pen.Smooth("16,-50! 4,-78 4,-48!", Hollow, Look.Mark);
        pen.Line("M-40-26V4M-14-20V4M14-20V4M40-26V4", 5, Hollow.Fade(0.8f));
        pen.Line("M-20-236l12 26l-10 18l12 16", 5, Hollow.Fade(0.6f));
    }
}
