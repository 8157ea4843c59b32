using System.Globalization;
using System.Numerics;
using Brast;
using Host;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// Brings a stage onto the field: its scene, the team, the wave, and their entrance. Then the fight begins.
partial class SceneManager
{
    /// <summary>How units are drawn beside the size in their tables.</summary>
    const float UnitScale = 0.8f;

    /// <summary>Ways of the map in a second, beside the widths that the units run.</summary>
    const float MapPace = 0.046f;

    /// <summary>World units in a second at which a wave comes in.</summary>
    const float EntranceSpeed = 18;

    /// <summary>The map's pace while the team walks on to the next wave.</summary>
    const float WalkOnPace = MapPace / 0.03125f;

    /// <summary>Loading or an end that lasts longer than this, in battle time, has lost somebody's answer.</summary>
    const float Patience = 15;

    Wave wave = null!;
    Rig? bossRig;
    float appearDis;
    float stallTime;
    int roleInTaskCount;
    bool isPractice;

    /// <summary>The row of the current chapter; chapters beyond the table are as its last.</summary>
    public LevelConfig LevelConfig { get; private set; } = null!;

    /// <summary>The scene that is fought in.</summary>
    public string SceneMap { get; private set; } = "";

    /// <summary>The width of the screen in the measures of the battle.</summary>
    public float BorderWidth => SceneCtrl.Width;

    /// <summary>The wave holds a boss.</summary>
    public bool BossFlag { get; private set; }

    NodeConfig Stage => assetsManager.NodeConfigPair[LevelConfig.Node][SceneSaveData.ChapterIndex];

    /// <summary>Lays the field and starts the first battle of this run of the game.</summary>
    public void SceneCreate()
    {
        foreach (int mark in (int[])[SceneExecutor.Msg_RedTask, SceneExecutor.Msg_RedMarkSign, SceneExecutor.Msg_RedMarkWeekly])
            sceneExecutor.Invoke(mark, []);
        ChangeSceneSpeed(false, -1);
        SceneCtrl = assetsManager.GetOtherPrefabByName(AssetsManager.Prefab_Scene)!.Make()
            .Under(Host.Stage.Current.Field).Need<SceneCtrl>();
        SceneCtrl.Init();
        Ground.Bake(PF, SceneCtrl.Node);
        wave = new Wave(assetsManager);
        ReportLoaded("loading_res_completed");
        ReportLoaded("enter_main_scene");
        LoadScene(false, false, false);
    }

    /// <summary>Brings the stage that the record names onto the field.</summary>
    /// <param name="levelFlag">The stage before it was won, so that the team may walk on.</param>
    /// <param name="await">Only seats the team at the camp fire.</param>
    /// <param name="Variablematrix">Changes the scene in any case.</param>
    public void LoadScene(bool levelFlag, bool await, bool Variablematrix)
    {
        interlude = false;
        eventManager.VL_SetCommonAreaByDungeon();
        sceneExecutor.Invoke(SceneExecutor.Msg_BossGuideSkelStop, []);
        sceneExecutor.Invoke(SceneExecutor.MSG_ShowBossHPSlider, [false]);
        SceneState.Value = ESceneState.Loading;
        string oldMap = SceneMap;
        if (!await)
            PrepareStage(levelFlag);
        bool isNewPlace = await || Variablematrix || !levelFlag || SceneMap != oldMap
            || SceneSaveData is { ChapterIndex: 0, reopen: false };
        if (isNewPlace)
            SceneCtrl.ChangeScene(() => SceneLoaded(await), PlaceTurrets);
        else
            WalkOn();
    }

    /// <summary>The team is in place: the wave comes in, and a boss is announced.</summary>
    public void SceneReady(bool RoleAppear)
    {
        eventManager.BattleStart(TeamLevels().ToJson());
        float time = appearDis / EntranceSpeed;
        SceneCtrl.Play(appearDis * MapPace / time);
        var monsters = HeroUnits.Values.Where(unit => unit.TeamID == TeamMonster).ToList();
        roleInTaskCount = monsters.Count;
        foreach (var monster in monsters)
            monster.AppearWithMap(appearDis, time, RoleEntranced, waitOnly: false);
        if (tutorialManager.TutorialSaveData.RoleShow)
            foreach (var unit in HeroUnits.Values.Where(unit => unit.TeamID != TeamMonster))
                unit.AppearWithMap(0, time, null, waitOnly: true);
        RoleCountChanged(RoleCount.Value);
        RoleCountFinalChanged(RoleCountFinal.Value);
    }

    /// <summary>The music of the wave, after another screen had its own.</summary>
    public void UpdateBgm() => audioManager.PlayBGM(BossFlag ? AudioManager.BGM_Boss : AudioManager.BGM_Normal);

    void ReportLoaded(string target) =>
        eventManager.OnEventVL_Array(EventManager.VL_counting, new() { [EventManager.VL_target_key] = target });

    void PrepareStage(bool levelFlag)
    {
        GiveFirstHero();
        SeatSomebody();
        var chapters = assetsManager.LevelConfigs;
        LevelConfig = chapters[Math.Clamp(Chapter.Value, 1, chapters.Count) - 1];
        SceneMap = assetsManager.LevelScenePair[LevelConfig.SceneId].Scene;
        eventManager.VL_SetCommonLevel(Level.Value.ToString(CultureInfo.InvariantCulture), LevelConfig.chapter);
        if (levelFlag)
        {
            CheckAdditionsByLevel();
            CheckTutorialByLevel();
        }
        LevelAttribution();
    }

    /// <summary>The same scene passes by until the next wave is met.</summary>
    void WalkOn()
    {
        sceneExecutor.Invoke(SceneExecutor.Msg_SpeedSkel, [true]);
        appearDis = BorderWidth * 0.5f + 1;
        SceneCtrl.ChangeScene(WalkOnPace, SceneLoaded);
    }

    /// <summary>The new scene is there, behind the cover.</summary>
    void SceneLoaded(bool await)
    {
        ClearScene(true);
        if (await)
        {
            Await();
            return;
        }
        if (AwaitReopen())
            return;
        foreach (string id in SeatedHeroes())
            SpawnRole(id);
        CountTeam();
        SpawnPetRole();
        PlaceWave(isPractice: false);
        SceneReady(false);
    }

    /// <summary>The team has walked on; the last hero who is back in place lets the wave come in.</summary>
    void SceneLoaded()
    {
        if (AwaitReopen())
            return;
        ClearScene(false);
        RestorationRoleIndex = 0;
        foreach (string id in SeatedHeroes())
            RestorationRole(id);
        CountTeam();
        SpawnPetRole();
        PlaceWave(isPractice: false);
        if (RestorationRoleIndex == 0)
            SceneReady(false);
    }

    void CountTeam()
    {
        RoleCount.Value = HeroUnits.Count;
        RoleCountFinal.Value = HeroUnits.Count;
    }

    void PlaceWave(bool isPractice)
    {
        this.isPractice = isPractice;
        var monsters = wave.Of(Stage, LevelConfig, Chapter.Value);
        bossHpPair.Clear();
        bossCount = 0;
        bossRig = null;
        MonsterCount.Value = monsters.Count;
        MonsterCountFinal.Value = monsters.Count;
        var tags = (IReadOnlyList<EnemyLvGuide>?)sceneExecutor.InvokeReturn(SceneExecutor.Msg_GetLvGuide, [monsters.Count]);
        appearDis = BorderWidth * (isPractice ? 0.5f : 0.7f) + 1;
        for (int i = 0; i < monsters.Count; i++)
            SpawnMonster(monsters[i], i, tags?[i]);
        lvFlag = true;
        lvGuideTimmer = 0;
        BossFlag = bossCount > 0;
        UpdateBgm();
        sceneExecutor.Invoke(SceneExecutor.MSG_RefreshBossLabel, [Stage.Progress, null]);
        if (!BossFlag)
            return;
        tempTimmer = LevelConfig.Time < 1 ? BossTime : LevelConfig.Time;
        Timmer.Value = (int)tempTimmer;
    }

    void SpawnMonster(MonsterConfig config, int index, EnemyLvGuide? tag)
    {
        string key = index.ToString(CultureInfo.InvariantCulture);
        var attribute = assetsManager.MonsterAttributePair[config.MonsterID];
        var view = MakeView<RoleMonster>(isPractice ? deadman : attribute.Skin, attribute.Size);
        view.Init(attribute, key);
        var strength = assetsManager.MonsterStrengthPair[config.MonsterStrength];
        bool isDynamic = !isPractice && tutorialManager.TutorialSaveData.RoleShow;
        var monster = new MonsterHero(ThisScope, index, view, attribute, config, strength, isDynamic);
        HeroUnits.Add(key, monster);
        monster.Appear(-appearDis, null, true);
        if (monster.BossFlag)
        {
            bossCount++;
            bossHpPair[key] = 1;
            bossRig = view.AnimationCtrl.GetSkeleton.Rig;
        }
        monster.SetLvGuide(tag);
        monster.RefreshLvGuidePos();
    }

    T MakeView<T>(string template, float size) where T : RoleBase
    {
        var node = assetsManager.GetRolePrefabByName(template)!.Make();
        node.Under(SceneCtrl.Node);
        node.Scale = new Vector2(UnitScale * size);
        return node.Need<T>();
    }

    /// <summary>The last monster's arrival starts the fight; a boss is announced first.</summary>
    void RoleEntranced()
    {
        if (--roleInTaskCount > 0 || SceneState.Value != ESceneState.Loading)
            return;
        sceneExecutor.Invoke(SceneExecutor.Msg_SpeedSkel, [false]);
        SceneCtrl.Stop();
        if (BossFlag && !isPractice)
            sceneExecutor.Invoke(SceneExecutor.Msg_BossGuideSkel, [(Action)BattleStart, bossRig]);
        else
            BattleStart();
    }

    void BattleStart()
    {
        if (BossFlag)
            sceneExecutor.Invoke(SceneExecutor.MSG_ShowBossHPSlider, [true]);
        foreach (var cell in PF.jobGridMap.Cells)
            cell.Walkable = true;
        Equip();
        foreach (var unit in HeroUnits.Values)
        {
            unit.CalculateHPMax();
            unit.Ready(unit.HPMax * HealthShare(unit));
            PF.jobGridMap[unit.Pos].Walkable = false;
        }
        SceneState.Value = ESceneState.Fighting;
        if (!isPractice)
            StartLesson();
    }

    /// <summary>Gives every unit that can be hit its numbers, and a health bar unless it is a boss.</summary>
    void Equip()
    {
        var targets = HeroUnits.Values.Where(unit => !unit.Invisible).ToList();
        var numbers = prefabPoolManager.GetDemageCtrls(targets.Count);
        var barred = targets.Where(unit => !unit.BossFlag).ToList();
        var bars = (IReadOnlyList<HPSlider>?)sceneExecutor.InvokeReturn(SceneExecutor.Msg_GetHpSliders, [barred.Count]);
        for (int i = 0; i < targets.Count; i++)
            targets[i].SetDemageCtrl(numbers[i]);
        for (int i = 0; i < barred.Count && bars != null; i++)
            barred[i].SetHpSlider(bars[i]);
    }

    /// <summary>Wounds last through a chapter.</summary>
    float HealthShare(HeroUnit unit) =>
        unit.TeamID == TeamPlayer && !isPractice ? SceneSaveData.RoleHp.GetValueOrDefault(unit.ID, 1) : 1;

    /// <summary>Takes everybody off the field, or only those who don't go on to the next wave.</summary>
    void ClearScene(bool init)
    {
        prefabPoolManager.DisposeAllEffect();
        prefabPoolManager.DisposeAllProp();
        foreach (var (id, unit) in HeroUnits.ToArray())
        {
            bool isLeaving = init || unit.TeamID == TeamMonster || DieRoleID.Contains(id)
                || unit.TeamID == TeamPlayer && !SceneSaveData.RoleExist.Contains(id);
            if (isLeaving)
                Remove(id, unit);
        }
        DieRoleID.Clear();
    }

    void Remove(string id, HeroUnit unit)
    {
        unit.Dispose();
        unit.Role.Node.Destroy();
        HeroUnits.Remove(id);
    }

    /// <summary>Every step of a stage waits for somebody's answer; if one never comes, the stage is loaded again.</summary>
    void StepStall(float time)
    {
        bool isWaiting = SceneState.Value is ESceneState.Loading or ESceneState.End && !isAtCamp;
        if (!isWaiting)
            return;
        stallTime += time;
        if (stallTime < Patience)
            return;
        Log.Error($"stage {Level.Value} stood still in {SceneState.Value}; it is loaded again");
        stallTime = 0;
        LoadScene(false, false, true);
    }

    Dictionary<string, int> TeamLevels()
    {
        var levels = new Dictionary<string, int>();
        foreach (string id in SceneSaveData.RoleExist.Where(id => id != NullRoleID))
            levels[id] = roleDataManager.GetRoleSaveData(id).Level;
        if (SceneSaveData.PetExist != "")
            levels[SceneSaveData.PetExist] = roleDataManager.GetPetRoleData(SceneSaveData.PetExist).Level;
        return levels;
    }
}
