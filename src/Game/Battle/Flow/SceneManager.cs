using Brast;
using Host;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

/// <summary>
/// Leads the team through waves, stages and chapters. It owns the units on the field, the record of the campaign, and
/// the battle's own speed and pause.
/// </summary>
public sealed partial class SceneManager : AbstractSystem, ITick
{
    public const string SavePath = "SceneSaveDataPath2";

    public const int TeamPlayer = 0;
    public const int TeamPet = 1;
    public const int TeamMonster = 2;

    /// <summary>Stands for the hero of an empty seat.</summary>
    public const string NullRoleID = "-1";

    /// <summary>Heroes who fight at the same time.</summary>
    public const int SeatCount = 3;

    // What units are told.
    public const int MsgID_EquipChanged = 0;
    public const int MsgID_Attack = 1;
    public const int MsgID_AttributeChanged = 2;

    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    AudioManager audioManager = null!;
    DungeonManager dungeonManager = null!;
    EventManager eventManager = null!;
    FortManager fortManager = null!;
    PrefabPoolManager prefabPoolManager = null!;
    ProfitManager profitManager = null!;
    RoleDataManager roleDataManager = null!;
    StoreManager storeManager = null!;
    TaskManager taskManager = null!;
    TutorialManager tutorialManager = null!;
    CasinoExecutor casinoExecutor = null!;
    GuideExecutor guideExecutor = null!;
    SceneExecutor sceneExecutor = null!;

    /// <summary>How many hold the battle now.</summary>
    int scenePauseFlag;

    /// <summary>The battle stands still or is in slow motion, and its own speed waits.</summary>
    bool pauseFlag;
    float lastTimeScale = 1;
    Tween? timeTween;

    public SceneSaveData SceneSaveData { get; private set; } = null!;

    /// <summary>
    /// Everybody on the field: heroes by their ids, monsters by their places in the wave, and the drone.
    /// </summary>
    public OrderedDictionary<string, HeroUnit> HeroUnits { get; } = [];

    /// <summary>The ground of the battle as a grid.</summary>
    public PathFinder PF { get; } = new();

    /// <summary>What is seen of the battle; units, shots and effects are below it.</summary>
    public SceneCtrl SceneCtrl { get; private set; } = null!;

    /// <summary>The stage, counted from 0 through the whole campaign.</summary>
    public BindableProperty<int> Level { get; } = new(0);

    /// <summary>The chapter, counted from 1.</summary>
    public BindableProperty<int> Chapter { get; } = new(0);

    /// <summary>The battle's own speed; nothing else follows it.</summary>
    public BindableProperty<float> TimeScale { get; } = new(1);

    /// <summary>Units that still fight, and those that are still to be seen.</summary>
    public BindableProperty<int> RoleCount { get; } = new(0);
    public BindableProperty<int> RoleCountFinal { get; } = new(0);
    public BindableProperty<int> MonsterCount { get; } = new(0);
    public BindableProperty<int> MonsterCountFinal { get; } = new(0);

    public BindableProperty<ESceneState> SceneState { get; } = new(ESceneState.None);

    protected override void OnInit()
    {
        FindNeighbours();
        SceneSaveData = storageSystem.ReadData<SceneSaveData>(SavePath) ?? new SceneSaveData();
        PadSeats();
        Level.SetValueWithoutEvent(SceneSaveData.LevelIndex);
        Level.Register(LevelChanged);
        Chapter.SetValueWithoutEvent(SceneSaveData.Chapter);
        Chapter.Register(ChapterChange);
        RoleCount.Register(RoleCountChanged);
        RoleCountFinal.Register(RoleCountFinalChanged);
        MonsterCount.Register(MonsterCountChanged);
        MonsterCountFinal.Register(MonsterCountFinalChanged);
        Timmer.Register(TimmerChanged);
        SceneState.Register(SceneStateChanged);
        ThisScope.RegisterPauseEvent(Pause);
        App.Current.FocusChanged += Returned;
    }

    public void SaveData() => storageSystem.CommitData(SavePath, SceneSaveData);

    /// <summary>Holds the battle until every caller that held it has let it go.</summary>
    public void SetTutorialScenePause(bool value)
    {
        scenePauseFlag += value ? 1 : -1;
        if (scenePauseFlag < 0)
            Log.Warning($"the battle was let go more often than held: {scenePauseFlag}");
        ThisScope.Pause = scenePauseFlag != 0;
    }

    /// <summary>Sets how fast the battle runs; 0 or less keeps the speed. A pause ends with the new speed.</summary>
    /// <param name="init">Makes no difference.</param>
    public void ChangeSceneSpeed(bool init, float forceValue)
    {
        if (forceValue > 0)
            lastTimeScale = forceValue;
        sceneExecutor.ShowSpeed(lastTimeScale);
        if (!pauseFlag)
            TimeScale.Value = lastTimeScale;
    }

    /// <summary>Runs an action later; neither the battle's speed nor its pause delays it.</summary>
    public void Await(Action action, float time) => Tweens.Wait(time, action);

    void ITick.Tick(float deltaTime)
    {
        if (unseenAward != null)
            TellVictory(unseenAward);
        if (isDefeatUntold)
            TellDefeat();
        float time = deltaTime * TimeScale.Value;
        if (SceneState.Value == ESceneState.Fighting)
            foreach (var unit in HeroUnits.Values)
                unit.OnUpdate(time);
        StepLevelTags(time);
        if (SceneState.Value != ESceneState.Fighting)
        {
            StepStall(time);
            StepInvitations(deltaTime);
            return;
        }
        stallTime = 0;
        StepBossClock(time);
        StepFlyAd(time);
    }

    protected override void Disposeable(bool disposing)
    {
        base.Disposeable(disposing);
        if (!disposing)
            return;
        ThisScope.UnRegisterPauseEvent(Pause);
        App.Current.FocusChanged -= Returned;
        SceneCtrl?.Node.Destroy();
    }

    void FindNeighbours()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        audioManager = ThisScope.Need<AudioManager>();
        dungeonManager = ThisScope.Need<DungeonManager>();
        eventManager = ThisScope.Need<EventManager>();
        fortManager = ThisScope.Need<FortManager>();
        prefabPoolManager = ThisScope.Need<PrefabPoolManager>();
        profitManager = ThisScope.Need<ProfitManager>();
        roleDataManager = ThisScope.Need<RoleDataManager>();
        storeManager = ThisScope.Need<StoreManager>();
        taskManager = ThisScope.Need<TaskManager>();
        tutorialManager = ThisScope.Need<TutorialManager>();
        casinoExecutor = ThisScope.Need<CasinoExecutor>();
        guideExecutor = ThisScope.Need<GuideExecutor>();
        sceneExecutor = ThisScope.Need<SceneExecutor>();
    }

    void PadSeats()
    {
        if (SceneSaveData.LockMark.Length < SeatCount)
            SceneSaveData.LockMark = new SceneSaveData().LockMark;
        var seats = SceneSaveData.RoleExist;
        if (seats.Count >= SeatCount)
            return;
        while (seats.Count < SeatCount)
            seats.Add(NullRoleID);
        SaveData();
    }

    /// <summary>The scope stands still: whatever follows the battle's speed does too.</summary>
    void Pause(bool value) => ForceSpeed(value ? 0 : null);

    /// <summary>Takes the place of the battle's own speed; null gives that back.</summary>
    void ForceSpeed(float? speed)
    {
        timeTween?.Kill();
        timeTween = null;
        if (speed != null && !pauseFlag)
            lastTimeScale = TimeScale.Value;
        pauseFlag = speed != null;
        TimeScale.Value = speed ?? lastTimeScale;
    }

    void SceneStateChanged(ESceneState state)
    {
        stallTime = 0;
        audioManager.FollowFight(state == ESceneState.Fighting, isTense: false);
        if (state != ESceneState.End)
            return;
        foreach (var unit in HeroUnits.Values)
            unit.Stop();
    }
}
