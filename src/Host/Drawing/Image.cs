using System.Numerics;
using SkiaSharp;

namespace Host;

/// <summary>
/// A sprite in the node's rectangle, or at its own size where the node has none. A negative scale of the node
/// mirrors it.
/// </summary>
public class Image : SpriteGraphic
{
    Mesh? sector;

    public Sprite? Sprite { get; set; }

    /// <summary>Shown instead of the sprite while it is set.</summary>
    public Sprite? Override { get; set; }

    /// <summary>The visible part, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    public Filling Filling { get; set; }

    /// <summary>Moves a picture that repeats to the left, by a share of its width: endless grounds.</summary>
    public float Offset { get; set; }

    private protected virtual Sprite? Shown => Override ?? Sprite;

    /// <summary>Gives the node the size at which the sprite was drawn.</summary>
    public Image NativeSize()
    {
        if (Shown is { } sprite)
            Node.Size = new Vector2(sprite.Body.Width, sprite.Body.Height);
        return this;
    }

    private protected override Area Extent => Shown is { } sprite ? Piece.Whole(sprite, Room(sprite)) : default;

    internal override void Cover(Painter painter)
    {
        if (Shown is not { Spot: { } spot } sprite || spot.Solid.IsEmpty || IsSector || !(Fill > 0))
            return;
        if (Tint.Alpha < 255 || Blend != SKBlendMode.SrcOver || Dissolve > 0)
            return;
        var place = painter.Place(Node);
        if (!painter.CanCover(Room(sprite), place))
            return;
        Span<Piece> pieces = stackalloc Piece[Piece.Most];
        Area? whole = null;         // however many pieces; a rolled picture has two
        foreach (ref readonly var piece in pieces[..Lay(sprite, pieces)])
        {
            if (piece.Shown(spot.Solid) is not { } part)
                continue;
            if (Offset != 0)
                painter.Cover(part, place);
            else
                whole = whole?.With(part) ?? part;
        }
        if (whole is { } solid)
            painter.Cover(solid, place);
    }

    private protected override void Draw(Painter painter, float alpha, SKBlendMode blend)
    {
        Shown?.Sheet?.Touch();
        if (Shown is not { Page: { } page } sprite || !(Fill > 0))
            return;
        var place = painter.Place(Node);
        if (IsSector)
        {
            sector ??= new Mesh();
            Build(sector);
            painter.Draw(sprite, sector, place, alpha, blend);
            return;
        }
        var colour = Fade(Colour, alpha);
        Span<Piece> pieces = stackalloc Piece[Piece.Most];
        foreach (ref readonly var piece in pieces[..Lay(sprite, pieces)])
            painter.Draw(page, piece, place, colour, blend);
    }

    /// <summary>The picture as triangles.</summary>
    private protected void Build(Mesh mesh)
    {
        mesh.Clear();
        if (Shown is not { } sprite || !(Fill > 0))
            return;
        if (IsSector)
        {
            mesh.AddSector(Piece.Whole(sprite, Room(sprite)), Fill, Colour);
            return;
        }
        Span<Piece> pieces = stackalloc Piece[Piece.Most];
        foreach (ref readonly var piece in pieces[..Lay(sprite, pieces)])
            mesh.Add(piece, sprite.Source, Colour);
    }

    bool IsSector => Fill < 1 && Filling == Filling.Around;

    Area Room(Sprite sprite)
    {
        var body = sprite.Body;
        return Node.IsRect ? Node.Area : new Area(body.Left, -body.Bottom, body.Right, -body.Top);
    }

    int Lay(Sprite sprite, Span<Piece> pieces)
    {
        var room = Room(sprite);
        if (sprite.IsBand && Fill < 1 && Filling is Filling.Left or Filling.Right)
            return Piece.Lay(sprite, Bar(room), pieces);
        int count = Piece.Lay(sprite, room, pieces);
        if (Offset != 0 && count == 1)
            count = Piece.Roll(pieces, room, Offset);
        if (Fill < 1)
            count = Piece.Cut(pieces[..count], Filled(Piece.Whole(sprite, room)));
        return count;
    }

    /// <summary>A bar keeps its round ends, so it never gets narrower than it is high.</summary>
    Area Bar(Area room)
    {
        float width = Math.Max(room.Height, room.Width * Fill);
        return Filling == Filling.Left
            ? room with { Right = room.Left + width }
            : room with { Left = room.Right - width };
    }

    Area Filled(Area whole) => Filling switch
    {
        Filling.Left => whole with { Right = whole.Left + whole.Width * Fill },
        Filling.Right => whole with { Left = whole.Right - whole.Width * Fill },
        Filling.Bottom => whole with { Top = whole.Bottom + whole.Height * Fill },
        _ => whole with { Bottom = whole.Top - whole.Height * Fill },
    };
}
