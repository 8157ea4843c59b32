namespace Marrowfel;

/// <summary>A weighted pool of outcomes of the diamond dungeon's slot.</summary>
public sealed class DiamondDungConfig : CasinoPoolConfig;
