using Brast.UI;

namespace Marrowfel.UI;

/// <summary>
/// Opens <c>SellResultBatteryPanel</c> with [string running battery, string new one, Action on yes].
/// </summary>
public sealed class SellResultBatteryExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 2;

    public override bool Escape() => Close(destroy: true);
}
