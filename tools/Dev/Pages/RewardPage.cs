using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>The popup that shows what was received.</summary>
public sealed class RewardPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage) => game.Need<RewardExecutor>().Show(
    [
        new(EGoodsType.Coin, (int)EDropItemType.Coin, new BigNum(125_000), null, 2, 2),
        new(EGoodsType.Diamond, (int)EDropItemType.Diamond, 60),
        new(EGoodsType.Key, (int)EDropItemType.Key, 2),
        new(EGoodsType.Dust, (int)EDropItemType.Dust, 180),
        new(EGoodsType.Role, 6600004, 1),
        new(EGoodsType.RoleFragment, 25, 10),
    ]);
}
