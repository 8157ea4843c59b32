namespace Marrowfel;

/// <summary>A weighted pool of outcomes of the legend slot.</summary>
public sealed class LegendPoolConfig : CasinoPoolConfig;
