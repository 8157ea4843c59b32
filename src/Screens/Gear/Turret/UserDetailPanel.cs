using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>The turret: what it can do, what it gives every hero, and its next level.</summary>
public sealed partial class UserDetailPanel : UIPanel
{
    const float FadeTime = 0.15f;

    public IButton closeBtn = null!;
    public Label nameText = null!;
    public Label skillText = null!;
    public Label lvText = null!;
    public Label hitText = null!;
    public IButton changeBtn = null!;
    public Label changeBtnText = null!;
    public Image fortIcon = null!;
    public Node newUserRedMask = null!;
    public TurretFigure uiRole = null!;
    public LevelLight upShow = null!;

    /// <summary>What every hero gains: attack, defence and health, as sums above and as shares below.</summary>
    public Label typeTitleText = null!;
    public StatTile[] sums = [];
    public StatTile[] shares = [];

    /// <summary>No hero outgrows the turret.</summary>
    public Label lvText2 = null!;
    public LevelButton UpBtn = null!;
    public Node redMask = null!;

    readonly Listeners listeners = new();
    AssetsManager assetsManager = null!;
    FortManager fortManager = null!;
    ProfitManager profitManager = null!;
    LevelRise levelRise = null!;

    /// <summary>Balances change many times in a frame; the page is drawn anew once.</summary>
    bool isOld;

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        fortManager = ThisScope.Need<FortManager>();
        profitManager = ThisScope.Need<ProfitManager>();
        levelRise = new LevelRise(ThisScope);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        // The tabs at the foot belong to this page too.
        ThisScope.Need<GuideExecutor>().GetPanel()?.Node.MoveLast();
        listeners.Clear();
        listeners.Add(profitManager.CoinProperty.Register(_ => isOld = true));
        listeners.Add(profitManager.DustProperty.Register(_ => isOld = true));
    }

    public override void Invoke(int msgID, object?[] args) =>
        isOld |= msgID is UserDetailExecutor.Msg_ChangeBatter or UserDetailExecutor.Msg_LevelUpImmediately;

    protected override void UpdateText()
    {
        typeTitleText.Text = I18n.GetText("Role_title_turretgives");
        changeBtnText.Text = I18n.GetText("Role_title_battery");
        ShowAll();
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn);
        changeBtn.onClick.AddListener(ChangeBtnClick);
        UpBtn.Node.Add(new HoldRepeat { Step = UpBtnClick });
    }

    protected override void OnUpdate()
    {
        if (isOld)
            ShowAll();
    }

    protected override void EnterAnimation()
    {
        base.EnterAnimation();
        Node.Alpha = 0;
        Node.FadeTo(1, FadeTime);
    }

    protected override void OnHide()
    {
        base.OnHide();
        listeners.Clear();
    }

    void ShowAll()
    {
        isOld = false;
        var turret = fortManager.attribute;
        var path = fortManager.GetPath();
        uiRole.Show(turret, assetsManager, fortManager.Growth);
        nameText.Text = I18n.GetText(turret.Name);
        skillText.Text = I18n.GetText(turret.Skillname);
        fortIcon.Sprite = assetsManager.GetRoleSprite(turret.icon);
        lvText.Text = Written.Level(path.Level);
        hitText.Text = new BigNum(fortManager.Atk, 0).ToString();
        lvText2.Text = I18n.GetFormattedText("Role_des_turretlimit", path.Level);
        newUserRedMask.Active = fortManager.fortSaveData.NewFort;
        ShowGains();
        UpBtn.Show(path, profitManager.CoinProperty.Value);
        redMask.Active = path.Dust > 0
            ? profitManager.DustProperty.Value >= new BigNum(path.Dust)
            : path.CanRise(profitManager.CoinProperty.Value);
    }

    void ShowGains()
    {
        (string Name, float Sum, string ShareName, float Share)[] gains =
        [
            ("Role_des_attack", fortManager.UpForAtk, "Pack_des_attack", fortManager.UpForAtkPrecent),
            ("Role_des_defense", fortManager.UpForDef, "Role_des_defensebonus", fortManager.UpForDefPrecent),
            ("Role_des_hp", fortManager.UpForHp, "Role_des_health", fortManager.UpForHpPrecent),
        ];
        for (int i = 0; i < gains.Length; i++)
        {
            var (name, sum, shareName, share) = gains[i];
            sums[i].Show(I18n.GetText(name) ?? "", $"+{new BigNum(sum, 0)}");
            shares[i].Show(I18n.GetText(shareName) ?? "", AttributeText.Percent(share - 1));
        }
    }

    bool UpBtnClick()
    {
        if (!levelRise.RaiseTurret())
            return false;
        ShowAll();
        upShow.Run();
        uiRole.Raise();
        return levelRise.CanGoOn(fortManager.GetPath());
    }

    void ChangeBtnClick()
    {
        fortManager.SeeTurrets();
        newUserRedMask.Active = false;
        ThisScope.Need<BatterySelectionExecutor>().Show();
    }
}
