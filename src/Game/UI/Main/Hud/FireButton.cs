using System.Globalization;
using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Fires the turret. While a battery runs, the turret does so by itself and the battery is shown.</summary>
public sealed class FireButton : HudPart
{
    /// <summary>Seconds without a shot until the hand reminds a player who has no heroes yet.</summary>
    const float Patience = 4;

    TutorialManager tutorialManager = null!;
    float idle;

    public required IButton Button { get; init; }
    public required Puppet Battery { get; init; }
    public required Node Hint { get; init; }

    public static FireButton In(Node parent, float x, float y)
    {
        const float Size = 136;
        var button = parent.IconButton(ButtonColour.Red, "accuracy", x, y, Size);
        var battery = button.Node.Effect(SignEffects.MakeBattery, -0.4f * Size, 0.4f * Size, 0.5f);
        battery.Node.Active = false;
        var hint = button.Node.Box(0, 0, 0, 0, "hint");
        hint.Scale = new(-1, 1);
        hint.Hand(0, 0);
        hint.Active = false;
        return button.Node.Add(new FireButton { Button = button, Battery = battery, Hint = hint });
    }

    public void ShowBattery()
    {
        var turrets = Need<FortManager>();
        Battery.Node.Active = turrets.OnFortSecond > 0;
        string battery = turrets.fortSaveData.batteryID.ToString(CultureInfo.InvariantCulture);
        if (Battery.Node.Active && Battery.Playing != battery)
            Battery.Play(battery);
    }

    protected override void Start()
    {
        tutorialManager = Need<TutorialManager>();
        Button.onClick.AddListener(Need<FortManager>().Fire);
        Button.onClick.AddListener(() => idle = 0);
    }

    protected override void Update(float dt)
    {
        bool isAlone = !tutorialManager.TutorialSaveData.RoleShow && tutorialManager.Current == null;
        idle = isAlone ? idle + dt : 0;
        Hint.Active = idle > Patience;
    }
}
