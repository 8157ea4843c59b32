using Brast;
using Brast.UI;
using Host;
using Marrowfel.UI;
using OrvaneSDK.Internationalization;

namespace Marrowfel;

// How a stage ends, and what follows: the next one, the next chapter, or practice at the camp.
partial class SceneManager
{
    /// <summary>Defeats in a chapter that are comforted with a window; later ones get a notice.</summary>
    const int loseOpen = 2;
    const float LoseTipTime = 3;

    // A boss falls in slow motion.
    const float BossDeathSpeed = 0.2f;
    const float BossDeathTime = 0.7f;

    /// <summary>Seconds for which the monsters enjoy it, until the team is back at its fire.</summary>
    const float DefeatTime = 1.4f;

    /// <summary>Below this part of a boss's health the melody holds its breath.</summary>
    const float TenseHealth = 0.25f;

    readonly Dictionary<string, float> bossHpPair = [];
    int bossCount;
    int onLoseOpen;

    /// <summary>The team walks off between two chapters.</summary>
    bool interlude;

    /// <summary>The part of its health that the boss of the last defeat had left; null when there was none.</summary>
    public float? BossLeft { get; private set; }

    /// <summary>Heroes who fell in this stage.</summary>
    public List<string> DieRoleID { get; } = [];

    /// <summary>A boss's health has changed, as a part of the whole. In the gold dungeon it never does.</summary>
    public void BossDamage(string heroId, float curHp)
    {
        if (dungeonManager.DungeonType.Value == EDungeonType.Gold)
        {
            dungeonManager.ShowHoard();
            return;
        }
        bossHpPair[heroId] = curHp;
        float left = bossHpPair.Values.Average();
        sceneExecutor.SetBossHealth(left);
        if (SceneState.Value == ESceneState.Fighting)
            audioManager.FollowFight(isFighting: true, isTense: left < TenseHealth);
    }

    /// <summary>With the last boss all its followers fall.</summary>
    public void BossDie()
    {
        if (--bossCount > 0)
            return;
        ForceSpeed(BossDeathSpeed);
        timeTween = Tweens.Wait(BossDeathTime, () => ForceSpeed(null));
        foreach (var unit in HeroUnits.Values)
            if (unit.TeamID == TeamMonster)
                unit.ForceDie();
    }

    /// <summary>Loads the stage again, with another team or from the chapter's start.</summary>
    /// <param name="operating">The player asked for it, so that a lesson may follow.</param>
    /// <param name="Variablematrix">Back to the first stage of the chapter, with everybody healthy.</param>
    public void RestartBattle(bool operating = false, bool Variablematrix = false)
    {
        if (interlude || SceneState.Value == ESceneState.None || dungeonManager.DungeonFlag)
            return;
        if (SceneState.Value != ESceneState.End || Variablematrix)
            Restart(Variablematrix);
        if (operating)
            CheckTutorialByLevel();
    }

    void Restart(bool fromChapterStart)
    {
        if (SceneState.Value != ESceneState.End)
        {
            eventManager.BattleEnd(EventManager.BattleLeft);
            SceneState.Value = ESceneState.End;
        }
        TakeBackWidgets();
        if (fromChapterStart)
        {
            if (SceneSaveData.isWon)
                CountVictory();
            SceneSaveData.RoleHp.Clear();
            Level.Value -= SceneSaveData.ChapterIndex;
        }
        foreach (var unit in HeroUnits.Values)
            unit.ChangeRole();
        LoadScene(Variablematrix: fromChapterStart);
    }

    /// <summary>The last monster begins to fall.</summary>
    void MonsterCountChanged(int value)
    {
        if (value > 0 || SceneState.Value != ESceneState.Fighting)
            return;
        SceneState.Value = ESceneState.End;
        TakeBackWidgets();
        if (dungeonManager.DungeonFlag)
        {
            sceneExecutor.Invoke(SceneExecutor.Msg_BossWinSkel, []);
            return;
        }
        if (!isPractice)
            Win();
        eventManager.BattleEnd(EventManager.BattleWon);
    }

    void Win()
    {
        sceneExecutor.Invoke(SceneExecutor.Msg_BossWinSkel, []);
        // The victory and the prize reach the disk as one change, so that neither can be had twice.
        SceneSaveData.isWon = true;
        RecordHealth();
        if (LevelConfig.StageIcon != "")
            ShowPassAward();
    }

    /// <summary>Only a boss is worth a popup; ten of them in a chapter would be in the way.</summary>
    void ShowPassAward()
    {
        var award = new PassAward(LevelConfig).Promise(ThisScope);
        Await(BossFlag ? () => ThisScope.Need<PassExecutor>().Show(award) : award.Pay, 0.5f);
    }

    /// <summary>The last monster is gone.</summary>
    void MonsterCountFinalChanged(int value)
    {
        if (value > 0 || SceneState.Value != ESceneState.End)
            return;
        if (dungeonManager.DungeonFlag)
            WinFloor();
        else
            WaitToNextLevel();
    }

    /// <summary>The last hero begins to fall.</summary>
    void RoleCountChanged(int value)
    {
        if (value > 0 || IsLoanPending || SceneState.Value != ESceneState.Fighting)
            return;
        SceneState.Value = ESceneState.End;
        if (!dungeonManager.DungeonFlag)
            eventManager.BattleEnd(EventManager.BattleLost);
    }

    /// <summary>The last hero lies on the ground.</summary>
    void RoleCountFinalChanged(int value)
    {
        if (value > 0 || IsLoanPending || SceneState.Value != ESceneState.End || MonsterCount.Value <= 0)
            return;
        if (dungeonManager.DungeonFlag)
            dungeonManager.GameOver(EDungeonResult.Failed);
        else
            Lose();
    }

    /// <summary>The boss outlasted the team.</summary>
    void MainTimeOut()
    {
        SceneState.Value = ESceneState.End;
        eventManager.BattleEnd(EventManager.BattleLost);
        Lose();
    }

    /// <summary>At the fire wounds heal: nobody has to try again with a team that can't win.</summary>
    void Lose()
    {
        TakeBackWidgets();
        BossLeft = BossFlag && !isPractice && bossHpPair.Count > 0 ? bossHpPair.Values.Average() : null;
        SceneSaveData.reopen = true;
        SceneSaveData.RoleHp.Clear();
        SaveData();
        foreach (var unit in HeroUnits.Values)
            unit.Gloat(DefeatTime);
        Await(ShowDefeat, DefeatTime);
    }

    /// <summary>Whoever does something else meanwhile isn't interrupted.</summary>
    void ShowDefeat()
    {
        if (dungeonManager.DungeonFlag)
            return;
        if (SceneState.Value == ESceneState.End)            // nobody has loaded another stage meanwhile
            LoadScene();
        if (onLoseOpen < loseOpen && !ThisScope.Need<UISystem>().HasWindow)
        {
            onLoseOpen++;
            ThisScope.Need<LoseExecutor>().Show();
        }
        else
            ThisScope.Need<TipsExecutor>().Show(I18n.GetText("Main_title_losetitle"), LoseTipTime);
    }

    void TakeBackWidgets()
    {
        sceneExecutor.Invoke(SceneExecutor.Msg_RecycleHpSlider, []);
        RecycleLvGuide();
    }

    /// <summary>What is left of each hero when a stage is won; the first stage of a chapter costs nothing.</summary>
    void RecordHealth()
    {
        var shares = SceneSaveData.RoleHp;
        foreach (var (id, unit) in HeroUnits)
        {
            if (unit.TeamID != TeamPlayer)
                continue;
            bool isFirst = !shares.ContainsKey(id);
            shares[id] = !unit.Alive ? 0 : isFirst ? 1 : MathF.Min(1, unit.HP.Value / unit.HPMax);
        }
        SaveData();
    }

    /// <summary>The next stage is reached, whether the team walks on to it or goes into a dungeon first.</summary>
    void CountVictory()
    {
        SceneSaveData.isWon = false;
        Level.Value++;
        SaveData();
        taskManager.SetTaskValve(TaskTypes.LevelCleared, 1);
        taskManager.SetTaskValve(TaskTypes.LevelReached, Level.Value);
    }

    /// <summary>Leaves a stage that was won; into another chapter the team walks off.</summary>
    void WaitToNextLevel()
    {
        if (SceneSaveData.isWon)
        {
            CountVictory();
            mayInvite = true;
        }
        bool isSameChapter =
            dungeonManager.DungeonFlag || SceneSaveData.ChapterIndex != 0 || SceneSaveData.reopen;
        if (!isSameChapter)
            SceneCtrl.Restore(WonHere + 1);
        int leaving = 0;
        foreach (var unit in HeroUnits.Values.Where(unit => unit.Alive && unit.TeamID != TeamMonster).ToList())
        {
            leaving++;
            if (isSameChapter)
            {
                Await(Left, 0.05f);
                continue;
            }
            interlude = true;
            unit.Disappear(BorderWidth + 1, Left);
        }

        void Left()
        {
            if (--leaving == 0 && SceneState.Value == ESceneState.End)
                LoadScene(levelFlag: true);
        }
    }
}
