using Brast;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>
/// The team on its lights, above all heroes of the player. Whoever rests joins by a tap; whoever fights can be sent to
/// rest, or hand his place and his levels to another.
/// </summary>
public sealed partial class SubRoleInfoPanle : SubPanel
{
    AssetsManager assetsManager = null!;
    RoleDataManager roleDataManager = null!;
    SceneManager sceneManager = null!;
    List<string> roleIDs = [];
    string[] before = [];
    ERoleType type = ERoleType.All;

    /// <summary>Who is compared: somebody of the team, and somebody who rests.</summary>
    string? LeftID;
    string? RightID;

    /// <summary>A change of the team is told several times; the page is drawn anew once.</summary>
    bool isOld;

    public required Node above { get; init; }
    public required Node team { get; init; }
    public required Label titleText { get; init; }
    public required Label teamPower { get; init; }

    /// <summary>By the places that the formation counts.</summary>
    public required LitSeat[] seats { get; init; }
    public required TakeOverView battlePanle { get; init; }
    public required HeroKinds Kinds { get; init; }
    public required IPageList pageList { get; init; }
    public required Nothing noRoleTips { get; init; }

    OrderedDictionary<string, int> Formation => roleDataManager.RoleFormationSaveData.FormationMap;

    public override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        roleDataManager = ThisScope.Need<RoleDataManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        pageList.onItemUpdateAction = ShowCell;
        Kinds.Chosen = UpdatePagilistData;
        foreach (var (place, seat) in seats.Index())
            seat.Button.onClick.AddListener(() => PressSeat(place));
        battlePanle.leftBattle.onClick.AddListener(() => OpenRoleInfo(LeftID));
        battlePanle.rightBattle.onClick.AddListener(() => OpenRoleInfo(RightID));
        battlePanle.inheritBtn.onClick.AddListener(InheritClick);
        battlePanle.downarrayBtn.onClick.AddListener(DownArratClock);
        battlePanle.tipsClose.onClick.AddListener(ReplaceBGCloseClick);
        battlePanle.ReplaceBGClose.onClick.AddListener(ReplaceBGCloseClick);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        above.Active = true;
        before = [.. Formation.Keys];
        ReplaceBGCloseClick();
        UpdatePagilistData(ERoleType.All);
    }

    public override void OnHide()
    {
        bool wasOpen = Node.Active;
        base.OnHide();
        above.Active = false;
        battlePanle.Hide();
        (LeftID, RightID) = (null, null);
        if (!wasOpen)
            return;
        if (!before.ToHashSet().SetEquals(Formation.Keys))
            BeginAfresh();
        else if (sceneManager.HasStranger)
            sceneManager.RestartBattle();
    }

    void BeginAfresh()
    {
        if (sceneManager.SceneSaveData.ChapterIndex > 0)
            ThisScope.Need<TipsExecutor>().Tell("Role_text_afresh");
        sceneManager.RestartBattle(Variablematrix: true);
    }

    /// <summary>Leads back from the comparison to the team.</summary>
    public bool Escape()
    {
        if (!Node.Active || LeftID == null)
            return false;
        ReplaceBGCloseClick();
        return true;
    }

    public override void UpdataShow(int msgID, object?[] obj)
    {
        isOld |= msgID is RoleExecutor.Msg_RefreshRoleLevel or RoleExecutor.MSG_RefreshRoleRed;
        if (msgID == RoleExecutor.MSG_SpeedinessBattle && Node.Active)
            OnClickItem((string)obj[0]!);
    }

    public override void UpdataText()
    {
        titleText.Text = I18n.GetText("Role_title_play");
        Kinds.UpdateText();
        battlePanle.UpdateText();
        isOld = true;
    }

    protected override void Update(float dt)
    {
        if (isOld)
            UpdatePagilistData(type);
    }

    void UpdatePagilistData(ERoleType kind)
    {
        type = kind;
        Kinds.Choose(kind);
        roleIDs =
        [
            .. sceneManager.SceneSaveData.RoleUnlock
                .Where(id => kind == ERoleType.All || assetsManager.RoleDataPair[id].hero_ues == kind)
                .OrderByDescending(Formation.ContainsKey)
                .ThenByDescending(id => assetsManager.RoleDataPair[id].hero_quality),
        ];
        pageList.Node.Active = roleIDs.Count > 0;
        if (roleIDs.Count > 0)
            noRoleTips.Hide();
        else
            noRoleTips.Show(
                I18n.GetFormattedText("Pack_text_notips", HeroKinds.NameOf(kind)), I18n.GetText("Main_btn_enlist"),
                () => ThisScope.Need<RolelLotteryExecutor>().Show());
        pageList.Data(roleIDs.Count);
        UpdataRole();
    }

    void UpdataRole()
    {
        isOld = false;
        for (int i = 0; i < seats.Length; i++)
            if (roleDataManager.HeroAt(i) is { } id)
                seats[i].Show(
                    assetsManager.RoleDataPair[id], roleDataManager.GetRoleData(id), roleDataManager.RoleScore(id),
                    assetsManager);
            else
                seats[i].ShowVacancy(sceneManager.SceneSaveData.LockMark[i]);
        teamPower.Text = $"{new BigNum(roleDataManager.GetAllScore(), 0)}";
    }

    void ShowCell(int index, Node node)
    {
        string id = roleIDs[index];
        var cell = node.Need<RoleCell>();
        cell.Show(id, roleDataManager, assetsManager);
        cell.Cell.Chosen.Active = id == LeftID || id == RightID;
        cell.Button.onClick.SetListener(() => OnClickItem(id));
    }

    void PressSeat(int place)
    {
        if (roleDataManager.HeroAt(place) is { } id)
            Compare(id, null);
        else
            TeamDoor.Explain(ThisScope);
    }

    void OnClickItem(string id)
    {
        if (Formation.ContainsKey(id))
            Compare(id, RightID);
        else if (LeftID != null)
            Compare(LeftID, id);
        else if (!roleDataManager.Join(id))
            Compare(roleDataManager.BestToReplace(id), id);
    }

    /// <summary>Opens the comparison, where the second may still be missing.</summary>
    void Compare(string? left, string? right)
    {
        if (left == null)
            return;
        (LeftID, RightID) = (left, right);
        team.Active = false;
        battlePanle.Show(left, right, roleDataManager, assetsManager);
        pageList.UpdateList();
    }

    void ReplaceBGCloseClick()
    {
        (LeftID, RightID) = (null, null);
        battlePanle.Hide();
        team.Active = true;
        isOld = true;
    }

    void OpenRoleInfo(string? id)
    {
        if (id != null)
            ThisScope.Need<RoleDetailExecutor>().Show(id);
    }

    void InheritClick()
    {
        // They are swapping already.
        if (LeftID == null)
            return;
        if (RightID == null || !roleDataManager.TakeOver(LeftID, RightID))
        {
            ThisScope.Need<TipsExecutor>().Tell("Role_text_nochoose");
            return;
        }
        // A second press must not swap them back.
        (LeftID, RightID) = (null, null);
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_equipA);
        battlePanle.Jump(ReplaceBGCloseClick);
    }

    void DownArratClock()
    {
        if (LeftID is not { } id)
            return;
        if (Formation.Count < 2)
            ThisScope.Need<TipsExecutor>().Tell("Main_text_tips2");
        else if (roleDataManager.GetRoleData(id).Level == 1 || !roleDataManager.IsOwned(id))
            Rest(roleDataManager.RemoveRoleFormation(id));
        else
            ThisScope.Need<RoleSellConfirmExecutor>().Show(
                () => Rest(roleDataManager.ResetDown(id)), () => Rest(roleDataManager.RemoveRoleFormation(id)), id);
    }

    void Rest(bool isResting)
    {
        if (isResting)
            ReplaceBGCloseClick();
        else
            ThisScope.Need<TipsExecutor>().Tell("Main_text_tips2");
    }
}
