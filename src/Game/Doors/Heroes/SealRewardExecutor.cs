using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>SealRewardPanel</c>.</summary>
public sealed class SealRewardExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: false);
}
