using Brast;

namespace Marrowfel.UI;

/// <summary>The same boxes for diamonds.</summary>
public sealed class ChestGoodsOption : BoxGoodsOption
{
    protected override Payment Cost => Payment.Diamonds;

    protected override void TellMissing() => ThisScope.Need<TipsExecutor>().Tell("Main_des_nodiamond");
}
