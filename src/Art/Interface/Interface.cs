using Host;
using SkiaSharp;

namespace Art;

/// <summary>
/// The sheet with every piece and icon of the interface, and the letters of its texts. The sprites exist from the
/// start; <see cref="Sheet.Make"/> gives them their pixels.
/// </summary>
public static class Interface
{
    public static readonly Sheet Sheet = new("interface");
    public static readonly Faces Faces;

    /// <summary>
    /// Damage numbers: critical and normal hits of the player's side, then of monsters. Digits are letters as usual,
    /// ':' is the mark of a critical hit, ';' a miss. Labels need a white outline, which keeps the baked colours.
    /// </summary>
    public static readonly Alphabet[] Damage;

    /// <summary>The dark shades that outline texts on coloured grounds.</summary>
    internal static readonly Dictionary<Sprite, SKColor> Outlines = [];
    internal static readonly Dictionary<Sprite, Sprite> PressedFaces = [];

    internal static readonly Dictionary<Sprite, Sprite> Downwards = [];
    internal static readonly Dictionary<Sprite, Sprite> Sideways = [];

    static Interface()
    {
        Lights.AddTo(Sheet);
        Windows.AddTo(Sheet);
        Cards.AddTo(Sheet);
        Buttons.AddTo(Sheet);
        Bars.AddTo(Sheet);
        Tabs.AddTo(Sheet);
        Cells.AddTo(Sheet);
        Badges.AddTo(Sheet);
        StageSigns.AddTo(Sheet);
        Places.AddTo(Sheet);
        Machine.AddTo(Sheet);
        Icons.AddTo(Sheet);
        Streaks.AddTo(Sheet);
        Logo.AddTo(Sheet);
        Faces = new Faces(Sheet);
        Damage = DamageNumbers.Make(Sheet);

        // The numbers that texts use for pictures between their words.
        Alphabet.Signs[0] = Sheet["icon/coin"];
        Alphabet.Signs[1] = Sheet["icon/energy"];
        Alphabet.Signs[2] = Sheet["icon/diamond"];
        Alphabet.Signs[3] = Sheet["icon/key"];
        Alphabet.Signs[4] = Sheet["icon/battery"];
        Alphabet.Signs[5] = Sheet["icon/stone"];
        Alphabet.Signs[6] = Sheet["icon/dust"];
    }

    /// <summary>
    /// The outline of a text on this button or ribbon: a dark shade of its colour, elsewhere the ink.
    /// </summary>
    public static SKColor OutlineOn(Sprite? ground) =>
        ground != null && Outlines.TryGetValue(ground.Original, out var outline) ? outline : Palette.Ink;

    /// <summary>How this button looks while it is pressed; none for other sprites.</summary>
    public static Sprite? Pressed(Sprite? button) =>
        button == null ? null : PressedFaces.GetValueOrDefault(button.Original);

    /// <summary>How a symbol of the slot machine looks while it rushes past; none for other sprites.</summary>
    public static Sprite? Streak(Sprite? symbol, bool isDownwards) =>
        symbol == null ? null : (isDownwards ? Downwards : Sideways).GetValueOrDefault(symbol.Original);
}
