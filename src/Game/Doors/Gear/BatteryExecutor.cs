using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>BatteryPanel</c>.</summary>
public sealed class BatteryExecutor : UIExecutor
{
    /// <summary>Another second of the running battery has gone by.</summary>
    public const int MSG_TimeChange = 1;

    /// <summary>There are new charges.</summary>
    public const int MSG_BuyBattery = 2;

    /// <summary>The running battery is empty.</summary>
    public const int MSG_BatteryOver = 3;

    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => base.Escape() || Close(destroy: true);
}
