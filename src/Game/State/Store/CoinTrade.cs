using Utility;

namespace Marrowfel;

/// <summary>Coins that were exchanged and are still being counted.</summary>
/// <param name="Luck">What the usual amount was multiplied by.</param>
/// <param name="Pay">Adds the coins, once.</param>
public sealed record CoinTrade(BigNum Coins, float Luck, Action Pay);
