namespace Art;

/// <summary>Something on the back, drawn from the hip.</summary>
/// <param name="Front">What holds it: a strap, a knot.</param>
public sealed record BackItem(PartDrawing? Draw, PartDrawing? Front = null)
{
    public static readonly BackItem None = new(Draw: null);
    public static readonly BackItem Cape = new(BackItemArt.Cape, BackItemArt.Clasp) { Swings = true };
    public static readonly BackItem Scarf = new(BackItemArt.Scarf, BackItemArt.ScarfKnot) { Swings = true };
    public static readonly BackItem Wings = new(BackItemArt.Wings) { Swings = true };
    public static readonly BackItem Parcel = new(BackItemArt.Parcel, BackItemArt.Strap);
    public static readonly BackItem Tank = new(BackItemArt.Tank, BackItemArt.Strap);
    public static readonly BackItem Quiver = new(BackItemArt.Quiver, BackItemArt.Sash);

    /// <summary>Light things lag behind the body.</summary>
    public bool Swings { get; init; }
}
