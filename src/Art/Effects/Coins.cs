namespace Art;

/// <summary>Coins that fly and fall.</summary>
static class Coins
{
    static readonly Look Metal = new() { Depth = 4, Rim = 3, Gloss = 0.5f };

    public static void Draw(Pen pen, float x, float y, float radius) => pen.At(x, y, 0, () =>
    {
        pen.Disc(0, 0, 20, Palette.Gold, Metal);
        pen.Disc(0, 0, 13.5f, Tone.Shade(Palette.Gold, 0.35f), Look.Mark);
        pen.Star(0, 0, 10, 5, Tone.Lit(Palette.Gold, 0.9f), Look.Mark);
    }, radius / 20);
}
