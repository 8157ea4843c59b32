using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>AwardesPanel</c> on one of its pages, an <see cref="AwardesPanelType"/>.</summary>
public sealed class AwardesExecutor : UIExecutor
{
    public const int Msg_GiftpackUpdate = 1;
    public const int Msg_PrivitegeUpdate = 2;
    public const int MSG_UpdateVip = 3;
    public const int MSG_UpdatePagelist = 4;

    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
