using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class PowerBoostExecutor : UnbuiltExecutor
{
    public const int Msg_Show = 1;

    public override EUILayer UILayer => EUILayer.overlay;
}
