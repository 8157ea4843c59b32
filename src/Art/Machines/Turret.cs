using SkiaSharp;

namespace Art;

/// <summary>One turret as data; its skin and its idle clip carry the same name.</summary>
public sealed record Turret(string Skin, SKColor Main, SKColor Trim, SKColor Light);
