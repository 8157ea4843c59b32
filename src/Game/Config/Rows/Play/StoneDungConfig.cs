namespace Marrowfel;

/// <summary>A weighted pool of outcomes of the stone dungeon's slot.</summary>
public sealed class StoneDungConfig : CasinoPoolConfig;
