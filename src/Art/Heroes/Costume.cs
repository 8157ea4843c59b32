using SkiaSharp;

namespace Art;

/// <summary>
/// What a hero wears. Another costume is another figure: <c>Heroes.Make(hero with { Costume = … })</c>; face, hair and
/// build stay.
/// </summary>
/// <param name="Colours">Main, accent and trim: a warm against a cool one, and one of them light.</param>
public sealed record Costume(Outfit Outfit, Headwear Headwear, BackItem BackItem, string Colours)
{
    readonly SKColor[] colours = [.. Colours.Split(' ').Select(Tone.Hex)];

    public SKColor Main => colours[0];
    public SKColor Accent => colours[1];
    public SKColor Trim => colours[2];
}
