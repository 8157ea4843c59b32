using System.Globalization;
using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>
/// Fires the turret. While a battery runs, the turret does so by itself and the battery is shown. The guide rests
/// beside the button and reminds of it, until the player has fired a few times and has a hero, and again when a boss is
/// about to win.
/// </summary>
public sealed class FireButton : HudPart
{
    /// <summary>Seconds after the first shot until the guide leaves, and after the last one until it is back.</summary>
    const float clickCD = 1;
    const float removeCD = 5;

    /// <summary>Seconds for which it speaks; longer, the words would be in the way of the battle.</summary>
    const float SpeakingTime = 4;

    TutorialManager tutorialManager = null!;
    FortManager fortManager = null!;
    RoleDataManager heroes = null!;
    SceneManager sceneManager = null!;
    bool isFiring;
    float sinceFirstShot;
    float sinceLastShot;
    float sinceReturn;

    public required IButton Button { get; init; }
    public required Puppet Battery { get; init; }
    public required Node tutorLight { get; init; }

    /// <summary>The guide's drone. Whoever has one in his team meets no second.</summary>
    public required Node Drone { get; init; }

    public required Label tutoeText { get; init; }

    /// <summary>Stands where the words would be; whoever has tasks knows what the button does.</summary>
    public required Node Task { get; init; }

    /// <summary>Shows where to tap, to players who have no heroes yet or are about to lose them.</summary>
    public required Node Hand { get; init; }

    public static FireButton In(Node parent, float x, float y, Node task)
    {
        const float Size = 136;
        var button = parent.IconButton(ButtonColour.Red, "accuracy", x, y, Size);
        var battery = button.Node.Effect(SignEffects.MakeBattery, -0.4f * Size, 0.4f * Size, 0.5f);
        battery.Node.Active = false;
        var guide = button.Node.Box(0, 0, 0, 0, "guide");
        var drone = guide.Box(12, 112, 110, 60, "drone");
        drone.Effect(Art.Drone.Make, 0, 0, 0.45f);
        var text = guide.Glass(-192, -34, 220, 54).Node.Title(0, 0, 190, 26);
        var hand = guide.Box(0, 0, 0, 0, "side");
        hand.Scale = new(-1, 1);
        hand.Hand(-20, -20);
        return button.Node.Add(new FireButton
        {
            Button = button,
            Battery = battery,
            tutorLight = guide,
            Drone = drone,
            tutoeText = text,
            Task = task,
            Hand = hand,
        });
    }

    public void ShowBattery()
    {
        var turrets = Need<FortManager>();
        Battery.Node.Active = turrets.OnFortSecond > 0;
        string battery = turrets.fortSaveData.batteryID.ToString(CultureInfo.InvariantCulture);
        if (Battery.Node.Active && Battery.Playing != battery)
            Battery.Play(battery);
    }

    public void UpdateText()
    {
        var row = Need<AssetsManager>().GuidanceConfigList[TutorialManager.BattleStartID];
        tutoeText.Text = I18n.GetText(row.GuideDes[3]);
    }

    protected override void Start()
    {
        tutorialManager = Need<TutorialManager>();
        fortManager = Need<FortManager>();
        heroes = Need<RoleDataManager>();
        sceneManager = Need<SceneManager>();
        Button.onClick.AddListener(Fire);
    }

    /// <summary>Late, because a task may come in the same frame.</summary>
    protected override void LateUpdate(float dt)
    {
        sinceFirstShot += dt;
        sinceLastShot += dt;
        isFiring &= sinceLastShot < removeCD;
        bool isBusy = isFiring && sinceFirstShot > clickCD;
        bool isHere = tutorialManager.TutorialSaveData.BattleStart && tutorialManager.CurrentTutMode == null;
        bool isAlone = !tutorialManager.TutorialSaveData.RoleShow;
        bool isLastChance = sceneManager.IsBossWinning;
        bool isNeeded = isAlone || isLastChance || !tutorialManager.CanFire;
        bool isResting = isHere && !isBusy && !fortManager.Automatic && isNeeded;
        sinceReturn = isResting ? sinceReturn + dt : 0;
        tutorLight.Active = isResting;
        Drone.Active = !heroes.HasPet;
        tutoeText.Node.Parent!.Active = sinceReturn < SpeakingTime && !Task.Active;
        Hand.Active = isLastChance || isAlone;
    }

    void Fire()
    {
        fortManager.Fire();
        tutorialManager.CountShot();
        // The turret fires already; the battery says that it heard the tap.
        if (fortManager.Automatic)
            Battery.Node.Pulse();
        sinceLastShot = 0;
        if (isFiring)
            return;
        isFiring = true;
        sinceFirstShot = 0;
    }
}
