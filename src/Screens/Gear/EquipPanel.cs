using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The gear of the team: three pieces for each hero, raised one by one or all together.</summary>
public sealed partial class EquipPanel : TabPanel
{
    const int Nobody = -1;

    /// <summary>The heroes in the order of their seats.</summary>
    public Tab[] heroes = [];
    public ItemCell[] faces = [];

    public EquipRow[] rows = [];
    public IButton resetBtn = null!;
    public Label resetBtnTex = null!;
    public RaiseAllButton allUpBtn = null!;
    public EquipInfo eqInfo = null!;

    AssetsManager assetsManager = null!;
    RoleDataManager roleDataManager = null!;
    SceneManager sceneManager = null!;
    ProfitManager profitManager = null!;
    TutorialManager tutorialManager = null!;
    EquipRise equipRise = null!;
    IUnRegister? stoneEvent;
    int chosen = Nobody;

    /// <summary>Balances change many times in a frame; the page is drawn anew once.</summary>
    bool isOld;

    string curRoleID => Seats[chosen];

    List<string> Seats => sceneManager.SceneSaveData.RoleExist;

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        roleDataManager = ThisScope.Need<RoleDataManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        profitManager = ThisScope.Need<ProfitManager>();
        tutorialManager = ThisScope.Need<TutorialManager>();
        equipRise = new EquipRise(ThisScope);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        stoneEvent?.UnRegister();
        stoneEvent = profitManager.StoneProperty.Register(_ => isOld = true);
        UpdateRole();
        if (tutorialManager.EquipLevel)
            tutorialManager.TutorialNext(ETutMode.EquipLevel, allUpBtn.Node);
    }

    public override void Invoke(int msgID, object?[] args)
    {
        if (msgID == EquipExecutor.Msg_Close)
            Close();
        else if (msgID == EquipExecutor.Msg_UpdateRole)
            UpdateRole();
    }

    /// <summary>What is told about a piece closes first.</summary>
    public override bool Escape()
    {
        if (!eqInfo.Node.Active)
            return false;
        eqInfo.Close();
        return true;
    }

    protected override void UpdateText()
    {
        base.UpdateText();
        resetBtnTex.Text = I18n.GetText("Equip_btn_reset");
        isOld = true;
    }

    protected override void OnStart()
    {
        foreach (var (seat, hero) in heroes.Index())
            hero.Button.onClick.AddListener(() => RoleBtnClick(seat));
        foreach (var (seat, face) in faces.Index())
            face.Frame.Pressable().onClick.AddListener(() => FaceClick(seat));
        foreach (var (row, slot) in rows.Zip(EquipSlots.Worn))
        {
            row.Details.onClick.AddListener(() => OpenInfo(slot));
            row.LevelUp.Node.Add(new HoldRepeat { Step = () => Raise(slot, row) });
        }
        allUpBtn.Node.Add(new HoldRepeat { Step = RaiseAll });
        resetBtn.onClick.AddListener(() => equipRise.AskReset(curRoleID));
    }

    protected override void OnUpdate()
    {
        if (isOld)
            ShowAll();
    }

    protected override void OnHide()
    {
        base.OnHide();
        stoneEvent?.UnRegister();
        stoneEvent = null;
    }

    /// <summary>The team may have changed. A hero on loan brings its own gear and can't be chosen.</summary>
    void UpdateRole()
    {
        if (chosen == Nobody || !roleDataManager.IsOwned(curRoleID))
            chosen = Seats.FindIndex(roleDataManager.IsOwned);
        eqInfo.Close();
        ShowAll();
    }

    void RoleBtnClick(int seat)
    {
        if (!roleDataManager.IsOwned(Seats[seat]))
        {
            ThisScope.Need<TipsExecutor>().Tell("Role_text_trialrole");
            return;
        }
        chosen = seat;
        ShowAll();
    }

    /// <summary>The portrait of the chosen hero leads to all about him.</summary>
    void FaceClick(int seat)
    {
        if (seat == chosen)
            ThisScope.Need<RoleDetailExecutor>().Show(curRoleID);
        else
            RoleBtnClick(seat);
    }

    EquipDataConfig? PieceIn(EEquipType slot)
    {
        var hero = roleDataManager.GetRoleData(curRoleID);
        return roleDataManager.Equip(slot, hero.characterType, hero.EquipLevel[slot]);
    }

    bool Raise(EEquipType slot, EquipRow row)
    {
        var plan = roleDataManager.GetEquipPlan(curRoleID);
        if (!plan.IsCapped(slot) || plan.IsTop(slot) || tutorialManager.EquipLevel)
            return Show(equipRise.Raise(curRoleID, slot), row) && equipRise.CanGoOn(curRoleID, slot);
        LeadToTurret();
        return false;
    }

    /// <summary>No gear outgrows it, and it rises on the heroes' page.</summary>
    void LeadToTurret()
    {
        ThisScope.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_OpenRole, []);
        ThisScope.Need<TipsExecutor>().Tell("Role_text_recurrenttips");
    }

    bool Show(bool hasRisen, params EquipRow[] risen)
    {
        ShowAll();
        foreach (var row in risen)
            if (hasRisen)
                row.Cell.Icon.Node.Pulse();
        return hasRisen;
    }

    bool RaiseAll()
    {
        bool hasRisen = equipRise.RaiseAll(curRoleID);
        tutorialManager.FinishTutorial(ETutMode.EquipLevel);
        return Show(hasRisen, rows) && equipRise.CanGoOn(curRoleID, EquipPlan.Pieces);
    }

    void OpenInfo(EEquipType slot) =>
        eqInfo.Show(roleDataManager.GetRoleData(curRoleID), slot, roleDataManager, assetsManager);
}
