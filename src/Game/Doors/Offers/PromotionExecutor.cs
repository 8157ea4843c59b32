using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>PromotionPanel</c> with [PromotionConfig offer].</summary>
public sealed class PromotionExecutor : UIExecutor
{
    /// <summary>The offer was bought.</summary>
    public const int Msg_RefreshBtnState = 1;

    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
