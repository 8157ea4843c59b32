using Brast;
using Marrowfel;
using Utility;

namespace Game.Tests.State;

/// <summary>A table sells what no other table has.</summary>
public sealed class MissingGoodsTests : IDisposable
{
    readonly GameRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(EGoodsType.Box)]
    [InlineData(EGoodsType.Role)]
    public void What_cant_be_given_costs_nothing(EGoodsType kind)
    {
        var game = run.Load();
        var diamonds = game.Need<ProfitManager>().DiamondProperty;
        diamonds.Value = new BigNum(100);
        var goods = new GoodsConfig { ID = "test", GoodsType = kind, Value = 1, CostValue = 5 };
        Assert.False(game.Need<StoreManager>().BuyForDiamonds(goods, item: -1, number: 1));
        Assert.Equal(new BigNum(100), diamonds.Value);
        Assert.Single(run.Errors);
    }
}
