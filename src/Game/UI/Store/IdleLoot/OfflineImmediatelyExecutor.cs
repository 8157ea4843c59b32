using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="OfflineImmediatelyPanel"/>.</summary>
public sealed class OfflineImmediatelyExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 1;

    public override bool Escape() => Close(destroy: true);
}
