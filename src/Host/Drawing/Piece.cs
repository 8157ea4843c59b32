using SkiaSharp;

namespace Host;

/// <summary>
/// A part of a stretched sprite: where it is shown, in the node's units, and where it lies on its page.
/// </summary>
readonly record struct Piece(Area To, SKRect From)
{
    /// <summary>A sprite with a border has nine: four corners, four edges, the middle.</summary>
    public const int Most = 9;

    /// <summary>
    /// Shifts a repeating picture to the left by a share of the area's width; what leaves comes in at the right.
    /// </summary>
    public static int Roll(Span<Piece> pieces, in Area area, float share)
    {
        share -= MathF.Floor(share);
        if (share == 0)
            return 1;
        var (to, source) = pieces[0];
        // Half a pixel less at both ends: there the empty ground beside the sprite would shine in.
        source = source with { Left = source.Left + 0.5f, Right = source.Right - 0.5f };
        float shift = share * area.Width;
        float back = shift - area.Width;
        pieces[0] = new Piece(to with { Left = to.Left - shift, Right = to.Right - shift }, source);
        pieces[1] = new Piece(to with { Left = to.Left - back, Right = to.Right - back }, source);
        return Cut(pieces[..2], to with { Left = area.Left, Right = area.Right });
    }

    /// <summary>Keeps what lies inside an area. Returns the number of pieces left.</summary>
    public static int Cut(Span<Piece> pieces, in Area area)
    {
        int count = 0;
        foreach (var piece in pieces)
        {
            var rest = piece.Cut(area);
            if (rest.To.Width > 0 && rest.To.Height > 0)
                pieces[count++] = rest;
        }
        return count;
    }

    /// <summary>Lays a sprite out so that its body fills an area. Returns the number of pieces.</summary>
    public static int Lay(Sprite sprite, in Area area, Span<Piece> pieces)
    {
        if (sprite.IsBand)
            return LayBand(sprite, area, pieces);
        if (sprite.Border > 0)
            return LayNine(sprite, area, pieces);
        pieces[0] = new Piece(Whole(sprite, area), sprite.Source);
        return 1;
    }

    /// <summary>What a sprite covers when its body fills an area: shadows and outlines hang over.</summary>
    public static Area Whole(Sprite sprite, in Area area)
    {
        var box = sprite.Box;
        var body = sprite.Body;
        float scaleY = sprite.Border > 0 && !sprite.IsBand ? 1 : area.Height / body.Height;
        float scaleX = sprite.IsBand ? scaleY : sprite.Border > 0 ? 1 : area.Width / body.Width;
        return new Area(
            area.Left + (box.Left - body.Left) * scaleX,
            area.Bottom - (box.Bottom - body.Bottom) * scaleY,
            area.Right + (box.Right - body.Right) * scaleX,
            area.Top - (box.Top - body.Top) * scaleY);
    }

    /// <summary>Scaled to the height; the ends keep their shape, the middle is stretched across.</summary>
    static int LayBand(Sprite sprite, in Area area, Span<Piece> pieces)
    {
        float scale = area.Height / sprite.Body.Height;
        var to = Whole(sprite, area);
        var source = sprite.Source;
        float edge = Math.Min(sprite.Border * scale, to.Width / 2);
        float cut = sprite.Border * source.Width / sprite.Box.Width;
        pieces[0] = new Piece(to with { Right = to.Left + edge }, source with { Right = source.Left + cut });
        pieces[1] = new Piece(to with { Left = to.Right - edge }, source with { Left = source.Right - cut });
        if (to.Width <= 2 * edge)
            return 2;
        pieces[2] = new Piece(
            to with { Left = to.Left + edge, Right = to.Right - edge },
            source with { Left = source.Left + cut, Right = source.Right - cut });
        return 3;
    }

    /// <summary>The corners keep their size.</summary>
    static int LayNine(Sprite sprite, in Area area, Span<Piece> pieces)
    {
        var to = Whole(sprite, area);
        var source = sprite.Source;
        float edge = Math.Min(sprite.Border, Math.Min(to.Width, to.Height) / 2);
        float cut = sprite.Border * source.Width / sprite.Box.Width;
        ReadOnlySpan<float> x = [to.Left, to.Left + edge, to.Right - edge, to.Right];
        ReadOnlySpan<float> y = [to.Top, to.Top - edge, to.Bottom + edge, to.Bottom];
        ReadOnlySpan<float> u = [source.Left, source.Left + cut, source.Right - cut, source.Right];
        ReadOnlySpan<float> v = [source.Top, source.Top + cut, source.Bottom - cut, source.Bottom];
        int count = 0;
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row] > y[row + 1])
                    pieces[count++] = new Piece(
                        new Area(x[column], y[row + 1], x[column + 1], y[row]),
                        new SKRect(u[column], v[row], u[column + 1], v[row + 1]));
        return count;
    }

    /// <summary>Where a part of the page is shown, as far as it belongs to this piece; null for nowhere.</summary>
    public Area? Shown(SKRect part)
    {
        part.Intersect(From);
        if (part.Width <= 0 || part.Height <= 0)
            return null;
        float across = To.Width / From.Width;
        float down = To.Height / From.Height;
        return new Area(
            To.Left + (part.Left - From.Left) * across, To.Bottom + (From.Bottom - part.Bottom) * down,
            To.Right - (From.Right - part.Right) * across, To.Top - (part.Top - From.Top) * down);
    }

    Piece Cut(in Area area)
    {
        float left = Math.Clamp(area.Left, To.Left, To.Right);
        float right = Math.Clamp(area.Right, To.Left, To.Right);
        float bottom = Math.Clamp(area.Bottom, To.Bottom, To.Top);
        float top = Math.Clamp(area.Top, To.Bottom, To.Top);
        float across = From.Width / To.Width;
        float down = From.Height / To.Height;
        return new Piece(
            new Area(left, bottom, right, top),
            new SKRect(
                From.Left + (left - To.Left) * across,
                From.Top + (To.Top - top) * down,
                From.Right - (To.Right - right) * across,
                From.Bottom - (bottom - To.Bottom) * down));
    }
}
