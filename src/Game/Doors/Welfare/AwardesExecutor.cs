using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class AwardesExecutor : UnbuiltExecutor
{
    public const int Msg_GiftpackUpdate = 1;
    public const int Msg_PrivitegeUpdate = 2;
    public const int MSG_UpdateVip = 3;

    public override EUILayer UILayer => EUILayer.top;
}
