namespace Art;

/// <summary>Something on the back, drawn from the hip. Cloth and hair swing by themselves.</summary>
public sealed record BackItem(PartDrawing? Draw)
{
    public static readonly BackItem None = new(Draw: null);
    public static readonly BackItem Cape = new(BackItemArt.Cape) { Swings = true };
    public static readonly BackItem Scarf = new(BackItemArt.Scarf) { Swings = true };
    public static readonly BackItem Pack = new(BackItemArt.Pack);
    public static readonly BackItem Tank = new(BackItemArt.Tank);
    public static readonly BackItem Jetpack = new(BackItemArt.Jetpack);
    public static readonly BackItem Wings = new(BackItemArt.Wings) { Swings = true };
    public static readonly BackItem Guitar = new(BackItemArt.Guitar);
    public static readonly BackItem Basket = new(BackItemArt.Basket);
    public static readonly BackItem Quiver = new(BackItemArt.Quiver);
    public static readonly BackItem Key = new(BackItemArt.Key);

    public bool Swings { get; init; }
}
