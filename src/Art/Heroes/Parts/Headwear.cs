namespace Art;

/// <summary>Something on the head, drawn from the neck.</summary>
/// <param name="Hides">The hair shows only below it.</param>
public sealed record Headwear(PartDrawing? Front, PartDrawing? Back = null, bool Hides = false)
{
    public static readonly Headwear None = new(Front: null);
    public static readonly Headwear TopHat = Hat(HatArt.TopHat);
    public static readonly Headwear Tricorn = Hat(HatArt.Tricorn);
    public static readonly Headwear Jester = Hat(HatArt.Jester);
    public static readonly Headwear Knight = new(HelmetArt.Knight, HelmetArt.KnightPlume, Hides: true);
    public static readonly Headwear Goggles = new(HeadbandArt.Goggles);
    public static readonly Headwear Bandana = new(HeadbandArt.Bandana);
    public static readonly Headwear Crown = new(HeadbandArt.Crown) { CoversCrown = true };

    /// <summary>No room on top for ears or feelers.</summary>
    public bool CoversCrown { get; init; } = Hides;

    static Headwear Hat(PartDrawing front) => new(front, null, Hides: true);
}
