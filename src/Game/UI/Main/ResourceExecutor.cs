using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class ResourceExecutor : UnbuiltExecutor
{
    public const int MSG_CoinChange = 4;
    public const int MSG_DiamondChange = 5;

    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => -1;
}
