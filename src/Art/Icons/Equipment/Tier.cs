using SkiaSharp;

namespace Art;

/// <summary>
/// How far a piece of equipment has come. Every four tiers it gets another form and colour; within a form each tier
/// adds a part: a gold band and a charm, then a crest, at last an inner light.
/// </summary>
readonly record struct Tier(int Number)
{
    public const int Last = 20;
    const int TiersOfForm = 4;

    /// <summary>Each contrasts with the cell of its quality: grey, green, blue, violet, red.</summary>
    static readonly (SKColor Main, SKColor Second, SKColor Light)[] Schemes =
    [
        (Tone.Hex("#FFB02E"), Tone.Hex("#E2574C"), Tone.Hex("#FFF3A0")),
        (Tone.Hex("#F2604E"), Tone.Hex("#FFD98A"), Tone.Hex("#FFE36A")),
        (Tone.Hex("#FF9A2E"), Tone.Hex("#FFF1D6"), Tone.Hex("#7CF0FF")),
        (Tone.Hex("#35C8B0"), Tone.Hex("#FFD24A"), Tone.Hex("#B8FF8A")),
        (Tone.Hex("#4C57C8"), Tone.Hex("#FFD24A"), Tone.Hex("#FF8AE0")),
    ];

    /// <summary>0 to 4.</summary>
    public int Form => (Number - 1) / TiersOfForm;

    int Step => (Number - 1) % TiersOfForm;

    public SKColor Main => Schemes[Form].Main;
    public SKColor Second => Schemes[Form].Second;
    public SKColor Light => Schemes[Form].Light;

    public bool HasBand => Step >= 1;
    public bool HasCharm => Step == 1;
    public bool HasCrest => Step >= 2;
    public bool HasLight => Step >= 3;
}
