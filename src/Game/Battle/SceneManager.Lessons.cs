using Brast;
using Marrowfel.UI;

namespace Marrowfel;

// The battle's part in the first steps of a player: who is shown what, and the hero on loan.
partial class SceneManager
{
    /// <summary>The hero who helps out once, and leaves after chapter 3.</summary>
    public const string firstBuyRoleID = "6600016";
    const int LoanChapters = 3;

    const int OnLoan = 1;
    const int LoanIsOver = 2;

    /// <summary>Stages in which the first lesson may still begin.</summary>
    const int FirstStages = 2;

    /// <summary>False while texts hold the boss's clock.</summary>
    public bool FirstBuyTime { get; set; } = true;

    /// <summary>The stage in which the loan is offered; the team can't lose it before.</summary>
    public bool onTutorialFirstBuy =>
        !tutorialManager.TutorialSaveData.FirstBuy
        && Trigger(TutorialManager.FirstBuyID) == SceneSaveData.LevelIndex + 1;

    /// <summary>Somebody will still come to help; without a free seat nobody can.</summary>
    bool IsLoanPending =>
        onTutorialFirstBuy && !HeroUnits.ContainsKey(firstBuyRoleID) && SceneSaveData.RoleExist.Contains(NullRoleID);

    /// <summary>After the first battle was created, and again when the opening has ended.</summary>
    public void CheckBattleStartAdditions()
    {
        var lessons = tutorialManager.TutorialSaveData;
        if (!lessons.BattleStartAni)
        {
            lessons.BattleStartAni = true;
            tutorialManager.SaveData();
            ThisScope.Need<OpeningAnimationExecutor>().Show();
            return;
        }
        profitManager.RefreshIncomeConfig(true);
        if (!lessons.BattleStart && SceneSaveData.LevelIndex <= FirstStages && !tutorialManager.BattleStartFlag)
            BeginFirstLesson();
        profitManager.SetOfflineDT(true, false);
        if (profitManager.ShowOffline() && !tutorialManager.BattleStartFlag)
            ThisScope.Need<OfflineExecutor>().Show();
    }

    /// <summary>A hero fell: in the stage of the loan somebody comes to help.</summary>
    public void FirstBuy()
    {
        if (!IsLoanPending)
            return;
        casinoExecutor.Invoke(CasinoExecutor.MSG_OnFirstBuyTutor, []);
        tutorialManager.OpenTutorial(ETutMode.FirstBuy);
    }

    /// <summary>The texts are over: the lent hero walks in, and the fight goes on.</summary>
    public void FirstBuyTutorial()
    {
        if (!HeroUnits.ContainsKey(firstBuyRoleID))
            FirstBuyRole();
        if (!HeroUnits.TryGetValue(firstBuyRoleID, out var hero))
        {
            GoOnFighting();
            return;
        }
        hero.TutoeialRestoration(0, 1.25f, GoOnFighting);
    }

    /// <summary>The first hero walks in after the text that announces it.</summary>
    public void TutorRoleLevel(Action action) =>
        HeroUnits[SceneSaveData.RoleExist[0]].TutoeialRestoration(0, 0.75f, action);

    int Trigger(string lesson) => assetsManager.GuidanceConfigList[lesson].Condition[1];

    /// <summary>Players who are past a lesson's stage never see it.</summary>
    void InitTutorial()
    {
        var lessons = tutorialManager.TutorialSaveData;
        lessons.EquipLevel |= IsPast(TutorialManager.EquipLevelID);
        lessons.FirstBuy |= IsPast(TutorialManager.FirstBuyID);
        lessons.RoleLevel |= IsPast(TutorialManager.ShowRoleID);
        lessons.RoleShow |= IsPast(TutorialManager.ShowRoleID);
        lessons.KeyBox |= IsPast(TutorialManager.KeyID);
        lessons.Recruit |= IsPast(TutorialManager.RecruitID);
        lessons.CasinoUnlock |= IsPast(TutorialManager.CasinoUnlockID);
        lessons.BattleStart |= SceneSaveData.LevelIndex != 0;
        if (Chapter.Value > LoanChapters)
            lessons.OnFirstBuy = LoanIsOver;
        tutorialManager.SaveData();
        sceneExecutor.Invoke(SceneExecutor.Msg_UpdateFirseBuyBtn, []);
        casinoExecutor.Invoke(CasinoExecutor.MSG_UpdateCasinoUnLock, []);
    }

    bool IsPast(string lesson) => Trigger(lesson) < SceneSaveData.LevelIndex;

    /// <summary>Marks the moment from which players may be asked a few questions.</summary>
    void CheckTutorialByLevel()
    {
        var lessons = tutorialManager.TutorialSaveData;
        if (SceneSaveData.LevelIndex != 0 || lessons.Question)
            return;
        lessons.Question = true;
        tutorialManager.SaveData();
    }

    void BeginFirstLesson()
    {
        tutorialManager.TutorialSaveData.BattleStart = true;
        casinoExecutor.Invoke(CasinoExecutor.MSG_OnBattleStar, []);
        tutorialManager.SaveData();
        ReportLesson(TutorialManager.BattleStartID);
    }

    /// <summary>At most one lesson begins with a stage.</summary>
    void StartLesson(int level)
    {
        var lessons = tutorialManager.TutorialSaveData;
        if (level > FirstStages && tutorialManager.BattleStartFlag)
        {
            tutorialManager.CloseTutorial(ETutMode.BattleStart);
            tutorialManager.TutorialNext(ETutMode.BattleStart);
        }
        if (!lessons.BattleStart && level <= FirstStages)
        {
            if (!tutorialManager.BattleStartFlag)
                BeginFirstLesson();
        }
        else if (!lessons.EquipLevel && level == Trigger(TutorialManager.EquipLevelID))
        {
            lessons.EquipLevel = true;
            Begin(ETutMode.EquipLevel, TutorialManager.EquipLevelID);
            tutorialManager.ShowTutorial(
                ETutMode.EquipLevel, sceneExecutor.InvokeReturn(SceneExecutor.MSG_MianPanle, []));
            casinoExecutor.Invoke(CasinoExecutor.MSG_OnEqTutor, []);
        }
        else if (!lessons.Recruit && level >= Trigger(TutorialManager.RecruitID))
        {
            lessons.Recruit = true;
            casinoExecutor.Invoke(CasinoExecutor.MSG_OnRecruitTutor, []);
            Begin(ETutMode.Recruit, TutorialManager.RecruitID);
            Await(() => tutorialManager.ShowTutorial(
                ETutMode.Recruit, sceneExecutor.InvokeReturn(SceneExecutor.MSG_GetLottery, [])), 0.1f);
        }
        else if (!lessons.CasinoUnlock && level >= Trigger(TutorialManager.CasinoUnlockID))
        {
            lessons.CasinoUnlock = true;
            casinoExecutor.Invoke(CasinoExecutor.MSG_OnCasinoUnLockTutor, []);
            Begin(ETutMode.CasinoUnlock, TutorialManager.CasinoUnlockID);
        }
    }

    /// <summary>The battle waits; whoever leads the lesson lets it go on.</summary>
    void Begin(ETutMode lesson, string id)
    {
        SetTutorialScenePause(true);
        tutorialManager.OpenTutorial(lesson);
        tutorialManager.SaveData();
        ReportLesson(id);
    }

    void ReportLesson(string id) => eventManager.OnEventVL_Array("guide", new() { ["guide_evt_key"] = id });

    /// <summary>Until the first hero has been introduced, it waits beside the field.</summary>
    void TutorRoleLevel() =>
        HeroUnits.GetValueOrDefault(SceneSaveData.RoleExist[0])?.Appear(BorderWidth * 0.5f + 1, null, true);

    void GoOnFighting()
    {
        FirstBuyTime = true;
        foreach (var unit in HeroUnits.Values)
            unit.dynamic = true;
    }

    void FirstBuyRole()
    {
        int seat = SceneSaveData.RoleExist.IndexOf(NullRoleID);
        if (seat < 0)
            return;
        roleDataManager.AddRoleFormation(firstBuyRoleID, seat, false);
        tutorialManager.TutorialSaveData.OnFirstBuy = OnLoan;
        tutorialManager.SaveData();
        AddHero(firstBuyRoleID, RoleFormationArray, tutorialManager.TutorialSaveData.RoleShow)
            .Appear(BorderWidth * 0.5f + 1, null, true);
        RoleCount.Value++;
        RoleCountFinal.Value = RoleCount.Value;
    }

    /// <summary>The stage of the loan has been won.</summary>
    void EndFirstBuyLesson()
    {
        if (!tutorialManager.FirstBuy)
            return;
        tutorialManager.CloseTutorial(ETutMode.FirstBuy);
        tutorialManager.TutorialSaveData.FirstBuy = true;
        tutorialManager.SaveData();
        ReportLesson(TutorialManager.FirstBuyID);
    }

    /// <summary>The lent hero leaves, unless the player owns it by now.</summary>
    void TakeBackLoan()
    {
        if (tutorialManager.TutorialSaveData.OnFirstBuy != OnLoan)
            return;
        tutorialManager.TutorialSaveData.OnFirstBuy = LoanIsOver;
        tutorialManager.SaveData();
        ThisScope.Need<FirstBuyExecutor>().Show();
        if (SceneSaveData.RoleUnlock.Contains(firstBuyRoleID))
            return;
        int seat = SceneSaveData.RoleExist.IndexOf(firstBuyRoleID);
        roleDataManager.RoleFormationSaveData.FormationMap.Remove(firstBuyRoleID);
        roleDataManager.SaveRoleFormation();
        if (seat >= 0)
            UpdataRole(firstBuyRoleID, seat, false);
        ThisScope.Need<EquipExecutor>().Invoke(EquipExecutor.Msg_UpdateRole, []);
        ThisScope.Need<RoleExecutor>().Invoke(RoleExecutor.Msg_RefreshRoleLevel, []);
    }
}
