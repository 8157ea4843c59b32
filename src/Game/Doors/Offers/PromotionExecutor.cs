using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class PromotionExecutor : UnbuiltExecutor
{
    public const int Msg_RefreshBtnState = 1;

    public override EUILayer UILayer => EUILayer.top;
}
