using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class SellResultExecutor : UnbuiltExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 2;
}
