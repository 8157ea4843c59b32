using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="RolelLotteryPanel"/>.</summary>
public sealed class RolelLotteryExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => Close(destroy: false);
}
