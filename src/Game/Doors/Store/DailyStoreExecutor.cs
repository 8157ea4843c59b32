using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>DailyStorePanel</c>.</summary>
public sealed class DailyStoreExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => Close(destroy: false);
}
