using Brast;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

// Where the team is: a stage of a chapter, a dungeon's floor, or in front of a boss, who takes the place of all others.
partial class ScenePanel
{
    public StageRow stageRow = null!;
    public BossBar bossBar = null!;

    /// <summary>The time that is left for a boss or a dungeon.</summary>
    public Label timmerText = null!;

    string? dTitleKey;

    LevelConfig Chapter =>
        assetsManager.LevelConfigs[Math.Clamp(Progress.Chapter, 1, assetsManager.LevelConfigs.Count) - 1];

    void ShowTime(int seconds) => timmerText.Text = TimeSpan.FromSeconds(seconds).ToStrFormat(Common.DT_FORMAT_MINUTE);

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
            ShowChapter(Chapter);
        Arrange();
    }

    void ShowChapter(LevelConfig chapter)
    {
        string scene = assetsManager.LevelScenePair[chapter.SceneId].Scene;
        var stages = assetsManager.NodeConfigPair[chapter.Node];
        stageRow.Show(chapter.chapter, I18n.GetText($"Scene_name_{scene}"), stages, Progress.ChapterIndex);
    }

    void ShowBossBar(bool show)
    {
        if (show)
            bossBar.Show(BossName(), isHoard: dungeonManager.DungeonType.Value == EDungeonType.Gold);
        bossBar.Node.Active = show;
        Arrange();
    }

    /// <summary>Bosses of dungeons have none, and the strong ones on the way share theirs.</summary>
    string? BossName()
    {
        if (dungeonManager.DungeonFlag)
            return "";
        if (Progress.reopen)
            return I18n.GetText("Boss_name_dummy");
        bool isLast = Progress.ChapterIndex == assetsManager.NodeConfigPair[Chapter.Node].Count - 1;
        return I18n.GetText(isLast ? $"Boss_name_{Chapter.BossId}" : "Boss_name_guard");
    }

    void Arrange()
    {
        bool isDungeon = dungeonManager.DungeonFlag;
        bool isBoss = bossBar.Node.Active && !isDungeon;
        stageRow.Node.Active = strength.Node.Active = !isBoss;
        // Whoever practises for a boss may need the buttons to grow.
        features.Node.Active = !isDungeon && (!isBoss || Progress.reopen);
        offers.Node.Active = !isBoss && !isDungeon;
        fireBtn.Node.Active = !isDungeon;
        timmerText.Node.Parent!.Active = isDungeon ? dungeonManager.ShowTimmer : isBoss && !Progress.reopen;
    }
}
