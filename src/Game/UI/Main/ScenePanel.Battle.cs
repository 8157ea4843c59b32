using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

// What the battle shows: the stage, the boss with its time, health and levels of units, warnings and victories.
partial class ScenePanel
{
    /// <summary>The stage whose boss is met with the first lesson about levels.</summary>
    const int RoleLevelStage = 5;

    public StageRow stageRow = null!;
    public BossBar bossBar = null!;

    /// <summary>The time that is left for a boss or a dungeon.</summary>
    public Label timmerText = null!;

    /// <summary>Back from practice to the stage that was lost.</summary>
    public IButton reopenBtn = null!;
    public Label reopenText = null!;

    /// <summary>A boss steps in front of everybody, with a banner.</summary>
    public Node bossCutIn = null!;
    public Puppet bossGuideSkel = null!;
    public Puppet bossSkel = null!;

    public Puppet bossWinSkel = null!;

    /// <summary>Arrows while the team walks on.</summary>
    public Puppet speedSkel = null!;

    /// <summary>Lent to the units of a battle.</summary>
    public Lending<HPSlider> healthBars = null!;
    public Lending<EnemyLvGuide> levelTags = null!;

    Action? bossSkelAction;
    string? dTitleKey;

    bool IsHoard => dungeonManager.DungeonType.Value == EDungeonType.Gold;

    void ShowTime(int seconds) => timmerText.Text = TimeSpan.FromSeconds(seconds).ToString(@"mm\:ss");

    void ShowStage(string progress, string? titleKey)
    {
        dTitleKey = titleKey;
        stageRow.Place.Text = progress;
        RefreshStage();
        ThisScope.Need<ResourceExecutor>().Invoke(ResourceExecutor.MSG_RefreshBossLabel, []);
    }

    void RefreshStage()
    {
        bool isDungeon = dungeonManager.DungeonFlag;
        stageRow.Way.Active = !isDungeon;
        if (isDungeon)
            stageRow.Chapter.Text = dTitleKey == null ? "" : I18n.GetText(dTitleKey);
        else
            ShowChapter();
        ArrangeTop();
    }

    void ShowChapter()
    {
        var chapter = assetsManager.LevelConfigs[Math.Clamp(Progress.Chapter, 1, assetsManager.LevelConfigs.Count) - 1];
        var stages = assetsManager.NodeConfigPair[chapter.Node];
        string scene = assetsManager.LevelScenePair[chapter.SceneId].Scene;
        stageRow.Show(chapter.chapter, I18n.GetText($"Scene_name_{scene}"), stages, Progress.ChapterIndex);
    }

    /// <summary>A boss takes the place of the chapter and of the buttons at the sides.</summary>
    void ArrangeTop()
    {
        bool isDungeon = dungeonManager.DungeonFlag;
        bool isBoss = bossBar.Node.Active && !isDungeon;
        stageRow.Node.Active = strength.Active = !isBoss;
        leftBtnCon.Active = rightBtnCon.Active = offers.Active = !isBoss && !isDungeon;
        fireBtn.Node.Active = !isDungeon;
        timmerText.Node.Parent!.Active = isDungeon ? dungeonManager.ShowTimmer : isBoss && !Progress.reopen;
    }

    void ShowBossBar(bool show)
    {
        if (show)
            bossBar.Show(BossName(), IsHoard);
        bossBar.Node.Active = show;
        ArrangeTop();
    }

    /// <summary>Bosses of dungeons are named by their floor.</summary>
    string BossName() => dungeonManager.DungeonFlag
        ? ""
        : I18n.GetText($"Boss_name_{assetsManager.LevelConfigs[Progress.Chapter - 1].BossId}") ?? "";

    /// <summary>The fight begins when the warning is over.</summary>
    void AnnounceBoss(Action fight, Rig boss)
    {
        bossSkelAction = fight;
        bossCutIn.Active = true;
        bossGuideSkel.Play("animation", loop: false, mix: 0);
        bossSkel.Rig = boss;
        bossSkel.Play("attack", loop: false, mix: 0);
    }

    void StopBossWarning()
    {
        bossSkelAction = null;
        bossCutIn.Active = false;
    }

    void EndBossWarning()
    {
        var fight = bossSkelAction;
        StopBossWarning();
        fight?.Invoke();
        if (!Lessons.AreOn || tutorialManager.TutorialSaveData.RoleLevel || sceneManager.Level.Value != RoleLevelStage)
            return;
        tutorialManager.OpenTutorial(ETutMode.RoleLevel);
        ThisScope.Need<CasinoExecutor>().Invoke(CasinoExecutor.MSG_OnRoleLevel, []);
    }

    void Cheer()
    {
        bool isBoss = sceneManager.BossFlag;
        bossWinSkel.Node.Active = true;
        bossWinSkel.Play(isBoss ? "boss" : "general", loop: false, mix: 0);
        ThisScope.Need<AudioManager>().PlayFxOnce(isBoss ? AudioManager.Se_bosswin : AudioManager.Se_win, false, 1);
    }
}
