using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>FirstBuyPanel</c>.</summary>
public sealed class FirstBuyExecutor : UIExecutor
{
    /// <summary>The pack was bought.</summary>
    public const int MSG_Close = 1;

    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: true);
}
