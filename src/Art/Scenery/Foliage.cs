using SkiaSharp;

namespace Art;

/// <summary>Leafy outlines: crowns of trees, bushes, tufts of grass.</summary>
static class Foliage
{
    /// <summary>An oval with soft bumps all around.</summary>
    public static SKPath Puff(float x, float y, float radiusX, float radiusY, int bumps, float turn = 0)
    {
        const float bulge = 1.34f;
        using var path = new SKPathBuilder();
        for (int i = 0; i <= bumps; i++)
        {
            float angle = i * MathF.Tau / bumps + turn;
            float half = MathF.PI / bumps;
            if (i == 0)
                path.MoveTo(On(angle, 1));
            else
                path.CubicTo(On(angle - half * 1.9f, bulge), On(angle - half * 0.1f, bulge), On(angle, 1));
        }
        path.Close();
        return path.Detach();

        SKPoint On(float angle, float part) =>
            new(x + MathF.Cos(angle) * radiusX * part, y + MathF.Sin(angle) * radiusY * part);
    }

    public static void Puff(
        this Pen pen, float x, float y, float radiusX, float radiusY, int bumps, SKColor colour, Look? look = null,
        float turn = 0)
    {
        using var shape = Puff(x, y, radiusX, radiusY, bumps, turn);
        pen.Draw(shape, colour, look);
    }

    /// <summary>Three or more pointed blades that grow from one spot.</summary>
    public static void Tuft(this Pen pen, float x, float y, float height, SKColor colour, int blades = 3)
    {
        using var path = new SKPathBuilder();
        float width = height * 0.24f;
        for (int i = 0; i < blades; i++)
        {
            float side = blades == 1 ? 0 : i * 2f / (blades - 1) - 1;
            float foot = x + side * width * 1.2f;
            var tip = new SKPoint(x + side * height * 0.6f, y - height * (1 - 0.3f * MathF.Abs(side)));
            path.MoveTo(foot - width / 2, y);
            path.QuadTo(new SKPoint(foot - width / 2, y - height * 0.5f), tip);
            path.QuadTo(new SKPoint(foot + width / 2, y - height * 0.4f), new SKPoint(foot + width / 2, y));
            path.Close();
        }
        using var shape = path.Detach();
        pen.Mark(shape, colour);
    }
}
