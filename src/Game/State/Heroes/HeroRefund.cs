namespace Marrowfel;

/// <summary>What a hero's growth has cost, given back when the hero is reset.</summary>
public readonly record struct HeroRefund(long Coins, long Dust, long Stones);
