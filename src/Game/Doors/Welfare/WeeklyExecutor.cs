using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>WeeklyPanel</c>.</summary>
public sealed class WeeklyExecutor : UIExecutor
{
    /// <summary>The card was bought, or has paid.</summary>
    public const int Msg_RefreshView = 1;

    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
