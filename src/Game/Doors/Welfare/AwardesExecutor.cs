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

    /// <summary>An open hub turns to the page at once; in the queue of its layer it would wait for itself.</summary>
    public override void Show(params object?[] args)
    {
        if (IsShown)
            GetPanel()!.Show(args);
        else
            base.Show(args);
    }

    public override bool Escape() => Close(destroy: false);
}
