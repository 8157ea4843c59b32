using SkiaSharp;

namespace Art;

/// <summary>
/// How far a piece of equipment has come. Every four tiers it gets another form, material and colour. Within a form the
/// second has golden fittings and wears a crest, the third wears three, and the fourth glows from inside.
/// </summary>
readonly record struct Tier(int Number)
{
    public const int Last = 20;
    const int TiersOfForm = 4;

    /// <summary>Each contrasts with the cell of its quality: grey, green, blue, violet, red.</summary>
    static readonly (SKColor Main, SKColor Second, SKColor Metal, SKColor Light)[] Schemes =
    [
        (Tone.Hex("#E8843C"), Tone.Hex("#FFD98A"), Tone.Hex("#D98B55"), Tone.Hex("#FFE97A")),
        (Tone.Hex("#FFF0CC"), Tone.Hex("#F7B32B"), Tone.Hex("#FFF0CC"), Tone.Hex("#FFC043")),
        (Tone.Hex("#FF8F2E"), Tone.Hex("#FFF3DC"), Tone.Hex("#CBD7F0"), Tone.Hex("#FFEB70")),
        (Tone.Hex("#23BFA4"), Tone.Hex("#FFCB3D"), Tone.Hex("#D5E6EE"), Tone.Hex("#B9FF7A")),
        (Tone.Hex("#4450CE"), Tone.Hex("#FFCB3D"), Tone.Hex("#5E6CE0"), Tone.Hex("#FFE88C")),
    ];

    /// <summary>0 to 4.</summary>
    public int Form => (Number - 1) / TiersOfForm;

    int Step => (Number - 1) % TiersOfForm;

    /// <summary>Of cloth and paint.</summary>
    public SKColor Main => Schemes[Form].Main;

    public SKColor Second => Schemes[Form].Second;

    /// <summary>Of plate, helmets and barrels.</summary>
    public SKColor Metal => Schemes[Form].Metal;

    /// <summary>Of eyes, lenses and whatever shines in it.</summary>
    public SKColor Light => HasLight ? Schemes[Form].Light : Tone.Hex("#7CD8F5");

    /// <summary>Of buckles, rims and rivets.</summary>
    public SKColor Fittings => GoldOr(Icon.PaleSteel);

    public bool HasBand => Step >= 1;
    public int Crests => Step switch { 0 => 0, 1 => 1, _ => 3 };
    public bool HasLight => Step >= 3;

    /// <summary>Of a part that is golden from the second piece on.</summary>
    public SKColor GoldOr(SKColor plain) => HasBand ? Palette.Gold : plain;

    /// <summary>Of a part that shines in the fourth piece.</summary>
    public SKColor LightOr(SKColor plain) => HasLight ? Light : plain;
}
