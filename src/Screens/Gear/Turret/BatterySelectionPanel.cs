using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The kinds of turrets: which one fights, and how the others are had.</summary>
public sealed partial class BatterySelectionPanel : UIPanel
{
    public IButton closeBtn = null!;
    public IButton bgCloseBtn = null!;
    public Label tips = null!;
    public IPageList pageList = null!;

    // The turret that is looked at.
    public Label nameText = null!;
    public Label skillText = null!;
    public IButton SelectionBtn = null!;
    public Label BtnText = null!;

    AssetsManager assetsManager = null!;
    FortManager fortManager = null!;
    SceneManager sceneManager = null!;

    /// <summary>The selected one first, then those that the player owns.</summary>
    int[] ids = [];
    int fortID;

    bool IsOwned => fortManager.fortSaveData.fortIDs.Contains(fortID);

    bool IsUsed => fortManager.fortSaveData.fortID == fortID;

    /// <summary>Where the cards are that bring turrets.</summary>
    bool CanUnlock => sceneManager.IsOpen(Feature.Rewards);

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        fortManager = ThisScope.Need<FortManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        pageList.onItemUpdateAction = ShowCell;
        AniBubbleTarPosY = RestY;
    }

    public override void UpdatePanel()
    {
        var record = fortManager.fortSaveData;
        fortID = record.fortID;
        ids = [.. record.fortIDs.Prepend(fortID).Concat(assetsManager.FortDatas.Keys).Distinct()];
        base.UpdatePanel();
        pageList.Data(ids.Length);
    }

    protected override void UpdateText()
    {
        tips.Text = I18n.GetText("Role_title_battery");
        RefreshPanel();
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgCloseBtn);
        SelectionBtn.onClick.AddListener(SelectionBtnClick);
    }

    void ShowCell(int index, Node node)
    {
        var cell = node.Need<TurretCell>();
        int id = ids[index];
        cell.Show(
            assetsManager.FortDatas[id], fortManager.fortSaveData.fortIDs.Contains(id), id == fortID, assetsManager);
        cell.Button.onClick.SetListener(() =>
        {
            fortID = id;
            pageList.UpdateList();
            RefreshPanel();
        });
    }

    void RefreshPanel()
    {
        var turret = assetsManager.FortDatas[fortID];
        nameText.Text = I18n.GetText(turret.Name);
        skillText.Text = I18n.GetText(turret.Skillname);
        if (!IsOwned && CardName() is { } card)
            skillText.Text += $"\n{I18n.GetFormattedText("Role_des_turretcard", card)}";
        BtnText.Text = I18n.GetText(IsUsed ? "Role_btn_configured" : IsOwned ? "Role_btn_config" : "Role_btn_unlock");
        SelectionBtn.Paint(IsUsed || !IsOwned && !CanUnlock
            ? ButtonColour.Grey
            : IsOwned ? ButtonColour.Blue : ButtonColour.Orange);
    }

    string? CardName() => StoreManager.CardWith(fortID) switch
    {
        PrivilegeType.Month => I18n.GetText("Store_text_monthcard"),
        PrivilegeType.Permanent => I18n.GetText("Store_text_forevercard"),
        _ => null,
    };

    void SelectionBtnClick()
    {
        if (IsUsed)
            return;
        if (IsOwned)
        {
            fortManager.UserFort(fortID);
            RefreshPanel();
        }
        else if (Locks.IsOpen(ThisScope, Feature.Rewards))
        {
            Close();
            ThisScope.Need<AwardesExecutor>().Show(AwardesPanelType.privitege);
        }
    }
}
