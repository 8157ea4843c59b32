using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class DiamondStoreExecutor : UnbuiltExecutor
{
    public const int MSG_UpdateVip = 1;

    public override EUILayer UILayer => EUILayer.pop;
}
