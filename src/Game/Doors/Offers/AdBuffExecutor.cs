using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class AdBuffExecutor : UnbuiltExecutor
{
    public const int MSG_Update = 1;

    public override EUILayer UILayer => EUILayer.center;
}
