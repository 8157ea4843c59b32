using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>BatterySelectionPanel</c>.</summary>
public sealed class BatterySelectionExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
