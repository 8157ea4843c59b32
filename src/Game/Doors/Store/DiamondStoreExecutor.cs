using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>DiamondStorePanel</c>.</summary>
public sealed class DiamondStoreExecutor : UIExecutor
{
    public const int MSG_UpdateVip = 1;

    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: false);
}
