namespace Art;

/// <summary>Something on the head, drawn from the neck.</summary>
/// <param name="Hides">The hair shows only below it.</param>
public sealed record Headwear(PartDrawing? Front, PartDrawing? Back = null, bool Hides = false)
{
    public static readonly Headwear None = new(Front: null);

    public static readonly Headwear Cap = new(HatArt.Cap) { CoversCrown = true };
    public static readonly Headwear Brim = Hat(HatArt.Brim);
    public static readonly Headwear Beanie = Hat(HatArt.Beanie);
    public static readonly Headwear TopHat = Hat(HatArt.TopHat);
    public static readonly Headwear Toque = Hat(HatArt.Toque);
    public static readonly Headwear Wizard = Hat(HatArt.Wizard);
    public static readonly Headwear Straw = Hat(HatArt.Straw);
    public static readonly Headwear Tricorn = Hat(HatArt.Tricorn);
    public static readonly Headwear Jester = Hat(HatArt.Jester);
    public static readonly Headwear Propeller = Hat(HatArt.Propeller);

    public static readonly Headwear HardHat = Hat(HelmetArt.HardHat);
    public static readonly Headwear Knight = new(HelmetArt.Knight, HelmetArt.KnightPlume, Hides: true);
    public static readonly Headwear Bubble = new(HelmetArt.Bubble, HelmetArt.BubbleBack);

    public static readonly Headwear Goggles = new(HeadbandArt.Goggles);
    public static readonly Headwear Mirror = new(HeadbandArt.Mirror);
    public static readonly Headwear Headphones = new(HeadbandArt.Headphones);
    public static readonly Headwear Bandana = new(HeadbandArt.Bandana);
    public static readonly Headwear GasMask = new(HeadbandArt.GasMask);
    public static readonly Headwear Crown = new(HeadbandArt.Crown) { CoversCrown = true };
    public static readonly Headwear WeatherVane = new(HeadbandArt.WeatherVane) { CoversCrown = true };
    public static readonly Headwear Wreath = new(HeadbandArt.Wreath);
    public static readonly Headwear Star = new(HeadbandArt.StarBand);

    /// <summary>No room on top for ears or feelers.</summary>
    public bool CoversCrown { get; init; } = Hides;

    static Headwear Hat(PartDrawing front) => new(front, null, Hides: true);
}
