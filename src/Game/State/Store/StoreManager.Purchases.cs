using Brast;

namespace Marrowfel;

// Goods for money, and the rank that they lead to.
partial class StoreManager
{
    /// <summary>Stands on a button whose price isn't known.</summary>
    public const string BuyGuide = "BUY";

    /// <summary>Connects to the shop unless that is done. Panels that sell something call it again.</summary>
    public void InitOrvanePurchase() => Unbuilt.Asked(this);

    /// <summary>What the shop says of one of the goods; null when it doesn't sell it.</summary>
    public Product? GetProduct(string id) => null;

    /// <summary>Asks the player to pay; the goods are granted when that is done.</summary>
    public void BuyProductByID(string productId) => Unbuilt.Asked(this);

    /// <summary>Sets the rank by what the player has paid.</summary>
    public void UpdateVip() => Unbuilt.Asked(this);
}
