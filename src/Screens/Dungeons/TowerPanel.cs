using System.Globalization;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>The floors of the tower from its roof down. Only the next one can be entered.</summary>
public sealed partial class TowerPanel : UIPanel
{
    const float SinkTime = 0.6f;

    public Node topRect = null!;
    public IButton closeBtn = null!;
    public IButton infoBtn = null!;
    public Label titleText = null!;
    public IPageList pageList = null!;

    /// <summary>Lies over the floors until the tower opens.</summary>
    public Node suo = null!;
    public Label suoText = null!;

    AssetsManager assetsManager = null!;
    DuplicatesManager duplicatesManager = null!;

    /// <summary>Floors that are cleared, and how many were when they were last seen.</summary>
    int curLevel;
    int? seenLevel;

    List<TowerDungeon> Floors => assetsManager.TowerDungeonConfigs;

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        duplicatesManager = ThisScope.Need<DuplicatesManager>();
        pageList.onItemUpdateAction = ShowFloor;
    }

    public override void Show(object?[] args)
    {
        curLevel = (int)args[0]!;
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        if (seenLevel < curLevel)
            Sink(seenLevel.Value);
        else
            pageList.MoveToItemByIndex(PlaceOf(curLevel));
        seenLevel = curLevel;
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText(curLevel < Floors.Count ? "Dungeon_title_tower" : "Dungeon_des_allpass");
        suo.Active = !duplicatesManager.IsOpen(DuplicatesType.Climb);
        suoText.Text = Locks.Describe(ThisScope, duplicatesManager.GetInfo(DuplicatesType.Climb).isOpen);
        pageList.Data(Floors.Count);
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn);
        infoBtn.onClick.AddListener(() =>
            ThisScope.Need<DuplisatesTipsExecutor>().ShowText(I18n.GetText("Dungeon_des_towertips")));
    }

    /// <summary>The row that stands first when the next floor is the third one.</summary>
    int PlaceOf(int cleared) => cleared <= 3 ? Floors.Count - 1 : Math.Max(0, Floors.Count - cleared - 3);

    /// <summary>The wall sinks from where it was, and the next floor lights up.</summary>
    void Sink(int from)
    {
        pageList.MoveToItemByIndex(PlaceOf(curLevel));
        var target = pageList.Content.Anchored;
        pageList.MoveToItemByIndex(PlaceOf(from));
        pageList.Content.AnchorTo(target, SinkTime).Ease(Ease.InOutSine);
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_point);
    }

    void ShowFloor(int index, Node cell)
    {
        var data = Floors[Floors.Count - 1 - index];
        var floor = cell.Need<TowerFloor>();
        floor.label.Text = I18n.GetText("Dungeon_text_floor");
        floor.lvText.Text = data.level.ToString(CultureInfo.InvariantCulture);
        floor.okText.Text = I18n.GetText("Dungeon_btn_enter");
        floor.ClearedText.Text = I18n.GetText("Dungeon_des_pass");
        floor.award.Show(ThisScope.Need<DungeonManager>().PrizesOf(data), assetsManager, data.level <= curLevel);
        floor.Show(data.level <= curLevel ? TowerFloor.State.Cleared
            : data.level == curLevel + 1 ? TowerFloor.State.Next : TowerFloor.State.Ahead);
        floor.okBtn.onClick.RemoveAllListeners();
        if (data.level == curLevel + 1)
            floor.okBtn.onClick.AddListener(Enter);
    }

    void Enter()
    {
        if (!duplicatesManager.Enter(DuplicatesType.Climb))
            ThisScope.Need<TipsExecutor>().Tell("Dungeon_des_allpass");
    }
}
