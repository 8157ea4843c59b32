namespace Marrowfel;

/// <summary>Takes money for goods. The desktop has a practice store in its place, which takes none.</summary>
public interface IShop
{
    /// <summary>Makes contact, or tries again. Orders that an earlier run left unsettled are reported then.</summary>
    /// <param name="settle">
    /// Hears of every order. The shop keeps an order, and reports it again, until this answers true.
    /// </param>
    void Open(IEnumerable<GoodsConfig> goods, Func<Order, bool> settle);

    /// <summary>Null when the shop doesn't sell it, or isn't open.</summary>
    Product? Find(string id);

    /// <summary>Asks the player to pay.</summary>
    void Buy(Product product);
}
