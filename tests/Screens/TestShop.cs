using Marrowfel;

namespace Screens.Tests;

/// <summary>A shop whose answers the test gives, in its own time.</summary>
public sealed class TestShop : IShop
{
    Func<Order, bool> settle = static _ => false;

    public List<string> Asked { get; } = [];

    public void Open(IEnumerable<GoodsConfig> goods, Func<Order, bool> settle) => this.settle = settle;

    public Product? Find(string id) => new(id, 1, "EUR", "1 €");

    public void Buy(Product product) => Asked.Add(product.Id);

    public bool Answer(string order, string goods, OrderState state) =>
        settle(new Order(order, Find(goods)!, DateTime.UnixEpoch, state));
}
