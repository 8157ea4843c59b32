using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>UpStarPanel</c> with [string hero].</summary>
public sealed class UpStarExecutor : UIExecutor
{
    public const int Msg_Close = 1;

    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
