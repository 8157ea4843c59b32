using Art;
using Host;

namespace Marrowfel.UI;

public static partial class Kit
{
    /// <summary>An item; quality 1 to 6 is only what the layout starts with.</summary>
    public static ItemCell Cell(
        this Node parent, float x, float y, float size, int quality = 1, string icon = "coin", string amount = "")
    {
        var frame = parent.Picture($"cell/{quality}", x, y, size, size);
        var cell = frame.Node;
        cell.Name = "cell";
        var picture = cell.Icon(icon, 0, size * 0.03f, size * 0.74f);
        var number = cell.Title(-size * 0.02f, -size * 0.33f, size * 0.86f, TextSize(size * 0.165f), amount, Side.End);
        return cell.Add(new ItemCell
        {
            Frame = frame,
            Icon = picture,
            Amount = number,
            Claimed = cell.Cover(size, "check"),
            Locked = cell.Cover(size, "lock"),
            Chosen = cell.Overlay("cell/chosen", size),
        });
    }

    /// <summary>A hero of any width and height.</summary>
    public static HeroCard HeroCard(this Node parent, float x, float y, float width, float height)
    {
        var frame = parent.HeroFrame(x, y, width, height);
        var card = frame.Node;
        card.Name = "hero";
        float left = -width / 2;
        float bottom = -height / 2;
        card.Icon("power", width / 2 - 128, bottom + 40, 40);
        var power = card.Title(width / 2 - 62, bottom + 37, 92, 22, side: Side.Start);
        power.Colour = Palette.Sun;
        return card.Add(new HeroCard
        {
            Portrait = frame,
            Class = card.Picture("class/saw", left + 34, -bottom - 36, 54, 54),
            Level = card.Title(38, -bottom - 38, width - 122, 25, side: Side.End),
            Name = card.Title(0, bottom + 76, width - 52, 28, side: Side.Start).Tall(70, Side.End),
            Stars = card.Stars(left + 82, bottom + 37, 12),
            Power = power,
        });
    }

    /// <summary>The outline of somebody who could stand here.</summary>
    public static void MissingHero(this Node place, float x, float y, float size)
    {
        place.Icon("heroes", x, y, size).Colour = Palette.Silhouette;
        place.Picture("plus", x + size * 0.34f, y - size * 0.3f, size * 0.42f, size * 0.42f);
    }

    /// <summary>The picture of a hero, of any width and height.</summary>
    public static HeroFrame HeroFrame(this Node parent, float x, float y, float width, float height)
    {
        const float Edge = 10;
        var frame = parent.Picture("frame/3", x, y, width, height);
        float spare = MathF.Max(0, height - width);
        // From edge to edge: what the portrait doesn't show must not end beside them.
        float bust = MathF.Max(width - 2 * Edge, MathF.Min(width, height) * 1.06f);
        float sunk = MathF.Max(0, bust - height) / 2;
        var field = frame.Node.Box(0, 2, width - 2 * Edge, height - 2 * Edge - 4, "field");
        field.Add<Clip>();
        float rays = width + height;
        field.Picture("rays", 0, height * 0.08f, rays, rays).Colour = Palette.OffWhite.WithAlpha(56);
        var portrait = field.Icon("heroes", 0, bust / 2 - height / 2 + Edge + spare * 0.1f - sunk, bust);
        field.Fade(Palette.Night.WithAlpha(235), true, 0, -height * 0.27f, width - 2 * Edge, height * 0.46f);
        var fittings = frame.Node.Picture("fittings/Superior", 0, 0, width, height);
        return frame.Node.Add(new HeroFrame { Frame = frame, Portrait = portrait, Fittings = fittings });
    }

    /// <summary>Somebody or something in gift wrap; only the frame tells how rare it is.</summary>
    public static Image Present(this Node parent, float x, float y, float width, float height, out Node bow)
    {
        float thick = width * 0.17f;
        var frame = parent.Picture("frame/3", x, y, width, height);
        var field = frame.Node.Box(0, 2, width - 20, height - 24, "field");
        field.Add<Clip>();
        field.Picture("rays", 0, 0, height * 1.8f, height * 1.8f).Colour = Palette.OffWhite.WithAlpha(60);
        field.Picture("band", 0, 0, width, thick);
        field.Picture("band", 0, 0, height, thick).Node.Angle = 90;
        bow = frame.Node.Icon("bow", 0, 0, width * 0.82f).Node;
        return frame;
    }

    static Node Cover(this Node cell, float size, string icon)
    {
        var cover = cell.Overlay("cell/shade", size);
        cover.Icon(icon, 0, 0, size * 0.56f);
        return cover;
    }

    static Node Overlay(this Node cell, string sprite, float size)
    {
        var overlay = cell.Picture(sprite, 0, 0, size, size).Node;
        overlay.Active = false;
        return overlay;
    }
}
