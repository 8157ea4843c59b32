using System.Globalization;
using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Fires the turret. While a battery runs, the turret does so by itself and the battery is shown.</summary>
public sealed class FireButton : HudPart
{
    public required IButton Button { get; init; }
    public required Puppet Battery { get; init; }

    public static FireButton In(Node parent, float x, float y)
    {
        const float Size = 136;
        var button = parent.IconButton(ButtonColour.Red, "accuracy", x, y, Size);
        var battery = button.Node.Effect(SignEffects.MakeBattery, -0.4f * Size, 0.4f * Size, 0.5f);
        battery.Node.Active = false;
        return button.Node.Add(new FireButton { Button = button, Battery = battery });
    }

    public void ShowBattery()
    {
        var turrets = Need<FortManager>();
        Battery.Node.Active = turrets.OnFortSecond > 0;
        string battery = turrets.fortSaveData.batteryID.ToString(CultureInfo.InvariantCulture);
        if (Battery.Node.Active && Battery.Playing != battery)
            Battery.Play(battery);
    }

    protected override void Start() => Button.onClick.AddListener(Need<FortManager>().Fire);
}
