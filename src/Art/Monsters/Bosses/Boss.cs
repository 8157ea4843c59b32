using SkiaSharp;

namespace Art;

public enum BossBody
{
    Furnace,
    Skeleton,
}

/// <summary>The mark of rank on a boss's head.</summary>
public enum Rank
{
    Crown,
    Horns,
    Spikes,
}

/// <summary>A boss's own light, from its dark edge to its core.</summary>
public sealed record Fire(SKColor Deep, SKColor Flame, SKColor Core);

/// <summary>One boss as data. Dark is for what lies behind, trim for fittings and jewellery.</summary>
public sealed record Boss(
    string Name, BossBody Body, SKColor Main, SKColor Dark, SKColor Trim, Fire Fire, Rank Rank, float Size = 1);
