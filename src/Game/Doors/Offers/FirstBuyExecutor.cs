using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class FirstBuyExecutor : UnbuiltExecutor
{
    public const int MSG_Close = 1;

    public override EUILayer UILayer => EUILayer.top;
}
