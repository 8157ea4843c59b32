using SkiaSharp;

namespace Art;

/// <summary>A treasure chest that came alive.</summary>
public sealed record Chest(string Name, SKColor Main, SKColor Bands, SKColor Gem, SKColor Eyes);
