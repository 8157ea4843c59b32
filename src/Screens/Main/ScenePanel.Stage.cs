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

    /// <summary>Large, when the team comes into another land.</summary>
    public Label placeName = null!;

    string? dTitleKey;
    int shownScene;
    Tween? arrival;

    LevelConfig Chapter =>
        assetsManager.LevelConfigs[Math.Clamp(Progress.Chapter, 1, assetsManager.LevelConfigs.Count) - 1];

    /// <summary>Of the chapter; strong ones on the way to it are bosses, too.</summary>
    bool IsLastStage => Progress.ChapterIndex == assetsManager.NodeConfigPair[Chapter.Node].Count - 1;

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
        string? name = I18n.GetText($"Scene_name_{scene}");
        // The chapter may have been longer when the record was written.
        stageRow.Show(chapter.chapter, name, stages, Math.Min(Progress.ChapterIndex, stages.Count - 1));
        // Some chapters have a much shorter clock than the one before.
        string time = Written.Duration(SceneManager.TimeForBoss(chapter));
        bossCutIn.Banner.Say($"{I18n.GetText("Scene_title_boss")} {time}");
        Arrive(chapter, name);
    }

    /// <summary>The way through the chapter comes back once more, and is done.</summary>
    void EndChapter()
    {
        const float Delay = 0.6f;
        if (dungeonManager.DungeonFlag || Progress.reopen || !IsLastStage)
            return;
        Tweens.Wait(Delay, () =>
        {
            ShowBossBar(false);
            stageRow.Celebrate(step => ThisScope.Need<AudioManager>().PlayFxOnce(
                AudioManager.Se_point, pitch: AudioManager.Climb(step)));
        }).For(Node);
    }

    /// <summary>Another land is announced by its name.</summary>
    void Arrive(LevelConfig chapter, string? name)
    {
        if (shownScene != 0 && shownScene != chapter.SceneId)
        {
            arrival?.Kill();
            placeName.Node.Active = true;
            placeName.Node.Alpha = 0;
            placeName.Node.Scale = new(1.3f);
            arrival = Tweens.Sequence()
                .Insert(0.3f, placeName.Node.FadeTo(1, 0.3f))
                .Insert(0.3f, placeName.Node.ScaleTo(1, 0.4f).Ease(Ease.OutBack))
                .Insert(2.2f, placeName.Node.FadeTo(0, 0.5f))
                .For(Node)
                .Then(() => placeName.Node.Active = false);
        }
        placeName.Text = name;
        shownScene = chapter.SceneId;
    }

    void ShowBossBar(bool show)
    {
        if (show)
            bossBar.Show(BossName, isHoard: dungeonManager.DungeonType.Value == EDungeonType.Gold);
        bossBar.Node.Active = show;
        Arrange();
    }

    /// <summary>Bosses of dungeons are called like their place, and the strong ones on the way share a name.</summary>
    string? BossName()
    {
        if (dungeonManager.DungeonFlag)
            return dTitleKey == null ? "" : I18n.GetText(dTitleKey);
        if (Progress.reopen)
            return I18n.GetText("Boss_name_dummy");
        return I18n.GetText(IsLastStage ? $"Boss_name_{Chapter.BossId}" : "Boss_name_guard");
    }

    void Arrange()
    {
        bool isDungeon = dungeonManager.DungeonFlag;
        bool isBoss = bossBar.Node.Active || bossCutIn.Node.Active;
        bool hasClock = isDungeon ? dungeonManager.ShowTimmer : isBoss && !Progress.reopen;
        strength.Node.Active = !isBoss;
        // A dungeon's name and floor stand on its own page, too.
        stageRow.Node.Active = !isBoss && !hasClock;
        // A boss takes long, and who fights him may need them. Only his entrance crosses the whole field.
        features.Node.Active = !isDungeon && !bossCutIn.Node.Active;
        offers.Node.Active = !isBoss && !isDungeon;
        fireBtn.Node.Active = !isDungeon;
        timmerText.Node.Parent!.Active = hasClock;
    }
}
