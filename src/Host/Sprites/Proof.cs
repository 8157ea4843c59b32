using SkiaSharp;

namespace Host;

/// <summary>Where a sprite lies on the finished pages of its sheet.</summary>
readonly record struct Berth(int Page, SKRect Source, SKRect Box);

/// <summary>A sheet's finished pages, before anyone sees them. Made on any thread, shown on the stage's.</summary>
sealed class Proof(Sprite[] sprites, SKBitmap[] pages, Berth[] berths, bool isCached) : IDisposable
{
    readonly Page[] textures = [.. pages.Select(page => new Page(SKImage.FromBitmap(page)))];

    public bool IsCached => isCached;

    public static Proof Make(string name, Sprite[] sprites, float scale, string? cacheFolder, string version)
    {
        var cache = cacheFolder == null ? null : new SheetCache(cacheFolder, name, sprites, scale, version);
        if (cache != null && cache.Load(out var pages, out var berths))
            return new Proof(sprites, pages, berths, true);
        var cells = Render(sprites, scale);
        (pages, berths) = Packing.Pack(sprites, cells);
        cache?.Save(pages, berths);
        return new Proof(sprites, pages, berths, false);
    }

    public Page[] Show()
    {
        for (int i = 0; i < sprites.Length; i++)
            sprites[i].Spot = new Spot(textures[berths[i].Page], berths[i].Source, berths[i].Box);
        return textures;
    }

    public void Dispose()
    {
        foreach (var texture in textures)
            texture.Dispose();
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
