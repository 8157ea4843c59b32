using SkiaSharp;

namespace Host;

/// <summary>Where a sprite lies on the finished pages of its sheet.</summary>
readonly record struct SpritePlace(int Page, SKRect Source, SKRect Box, SKRect Solid);

/// <summary>A sheet's finished pages, before anyone sees them. Made on any thread, shown on the stage's.</summary>
sealed class SheetPages(Sprite[] sprites, SKBitmap[] pages, SpritePlace[] places, bool isCached) : IDisposable
{
    readonly SheetPage[] textures = [.. pages.Select(Texture)];

    static SheetPages() => NativeHeap.ReturnLargeBlocks();

    public bool IsCached => isCached;

    public static SheetPages Make(string name, Sprite[] sprites, float scale, string? cacheFolder, string version)
    {
        var cache = cacheFolder == null ? null : new SheetCache(cacheFolder, name, sprites, scale, version);
        if (cache?.Load() is { } kept)
            return kept;
        var (pages, places) = Packing.Pack(sprites, Render(sprites, scale));
        cache?.Save(pages, places);
        return new SheetPages(sprites, pages, places, false);
    }

    public SheetPage[] Show()
    {
        for (int i = 0; i < sprites.Length; i++)
        {
            var place = places[i];
            sprites[i].Spot = new Spot(textures[place.Page], place.Source, place.Box, place.Solid);
        }
        return textures;
    }

    public void Dispose()
    {
        foreach (var texture in textures)
            texture.Dispose();
    }

    /// <summary>An image of a bitmap that never changes again takes over its pixels.</summary>
    static SheetPage Texture(SKBitmap pixels)
    {
        using (pixels)
        {
            pixels.SetImmutable();
            return new SheetPage(SKImage.FromBitmap(pixels));
        }
    }

    static Cell[] Render(Sprite[] sprites, float scale)
    {
        var cells = new Cell[sprites.Length];
        Parallel.For(0, sprites.Length, () => new Sketch(), (i, _, sketch) =>
        {
            cells[i] = Cell.Render(sprites[i], scale, sketch);
            return sketch;
        }, sketch => sketch.Dispose());
        return cells;
    }
}
