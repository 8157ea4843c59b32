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
        new(EGoodsType.Diamond, (int)EDropItemType.Diamond, 60, null, 1, 0),
        new(EGoodsType.Key, (int)EDropItemType.Key, 2, null, 1, 0),
        new(EGoodsType.Dust, (int)EDropItemType.Dust, 180, null, 1, 0),
        new(EGoodsType.Role, 6600004, 1, null, 1, 0),
        new(EGoodsType.RoleFragment, 25, 10, null, 1, 0),
    ]);
}
