using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class BatteryExecutor : UnbuiltExecutor
{
    public const int MSG_TimeChange = 1;
    public const int MSG_BuyBattery = 2;
    public const int MSG_BatteryOver = 3;

    public override EUILayer UILayer => EUILayer.center;
}
