using Brast;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The dungeons; the tower stands above them.</summary>
public sealed partial class DuplicatesPanel : TabPanel
{
    public DuplicatesItem[] DuplicatesItems = [];
    public Label titleText = null!;
    public TimeLeft timeText = null!;

    DuplicatesManager duplicatesManager = null!;
    SceneManager sceneManager = null!;
    IUnRegister? levelEvent;

    protected override void OnInit()
    {
        duplicatesManager = ThisScope.Need<DuplicatesManager>();
        sceneManager = ThisScope.Need<SceneManager>();
        foreach (var (card, data) in DuplicatesItems.Zip(duplicatesManager.DuplicatesTypeInfo.Values))
            card.Init(data, GetBtnClick);
    }

    public override void UpdatePanel()
    {
        duplicatesManager.CheckDaily();
        levelEvent?.UnRegister();
        levelEvent = sceneManager.Level.Register(_ => ShowCards());
        base.UpdatePanel();
        OpenFirst();
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Dungeon_title_hall");
        timeText.Follow(duplicatesManager, UpdateText);
        ShowCards();
    }

    /// <summary>The tower closes without a word to the hall.</summary>
    protected override void OnUpdate() =>
        DuplicatesItems[0].Chosen.Active = ThisScope.Need<TowerExecutor>().GetPanel()?.Node.Active == true;

    protected override void OnHide()
    {
        base.OnHide();
        levelEvent?.UnRegister();
        levelEvent = null;
        ThisScope.Need<TowerExecutor>().Hide(false, false);
    }

    public override void Invoke(int msgID, object?[] args)
    {
        if (msgID == DuplicatesExecutor.SaoDangCombat)
            ShowCards();
    }

    void GetBtnClick(DuplicatesType type)
    {
        if (type == DuplicatesType.Climb)
            OpenTower();
        else if (!duplicatesManager.IsOpen(type))
            ThisScope.Need<TipsExecutor>().Show(Locks.Describe(ThisScope, duplicatesManager.GetInfo(type).isOpen));
        else
            ThisScope.Need<DuplicatesTypeExecutor>().Show(type);
    }

    /// <summary>The tower, or while it is locked the first dungeon that can be entered for free.</summary>
    void OpenFirst()
    {
        if (duplicatesManager.IsOpen(DuplicatesType.Climb))
            OpenTower();
        else if (duplicatesManager.DuplicatesTypeInfo.Values.FirstOrDefault(IsFree) is { } first)
            ThisScope.Need<DuplicatesTypeExecutor>().Show(first.type);
    }

    bool IsFree(DuplicatesTypeInfo card) =>
        card.EntriesLeft > 0 && card.enterType == EnterType.Free && duplicatesManager.IsOpen(card.type);

    void OpenTower() => ThisScope.Need<TowerExecutor>().Show(duplicatesManager.TowerTier);

    void ShowCards()
    {
        foreach (var (card, data) in DuplicatesItems.Zip(duplicatesManager.DuplicatesTypeInfo.Values))
            card.Show(
                I18n.GetText(data.name), StateOf(data),
                duplicatesManager.IsOpen(data.type) ? null : Locks.Short(ThisScope, data.isOpen));
    }

    /// <summary>The roof, once all are cleared.</summary>
    int NextFloor =>
        Math.Min(duplicatesManager.TowerTier + 1, ThisScope.Need<AssetsManager>().TowerDungeonConfigs.Count);

    string StateOf(DuplicatesTypeInfo data)
    {
        if (data.isBattle)
            return I18n.GetText("Dungeon_text_onbattle") ?? "";
        return data.type switch
        {
            DuplicatesType.Climb => I18n.GetFormattedText("Dungeon_text_floor2", NextFloor) ?? "",
            DuplicatesType.other => "",
            _ => I18n.GetFormattedText("Dungeon_text_left", data.EntriesLeft) ?? "",
        };
    }
}
