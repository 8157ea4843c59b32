namespace Marrowfel;

/// <summary>What has become of a player's order.</summary>
/// <param name="Id">The same whenever the shop speaks of this order, also in a later run of the game.</param>
public sealed record Order(string Id, Product Product, DateTime Time, OrderState State);

/// <summary>How far an order is.</summary>
public enum OrderState
{
    /// <summary>The shop has made sure of the money: the goods may be handed over.</summary>
    Paid,

    /// <summary>The payment takes longer; the shop reports the order again.</summary>
    Pending,
    Cancelled,
    Failed,
}
