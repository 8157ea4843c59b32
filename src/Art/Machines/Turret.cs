using SkiaSharp;

namespace Art;

/// <summary>One turret as data; its skin and its idle clip carry the same name.</summary>
public sealed record Turret(string Skin, SKColor Main, SKColor Trim, SKColor Light)
{
    /// <summary>What it wears at a step of its growth: 1 plain, 2 a second barrel, 3 gold and a flag as well.</summary>
    public static string SkinAt(string skin, int step) => step == 1 ? skin : $"{skin} {step}";
}
