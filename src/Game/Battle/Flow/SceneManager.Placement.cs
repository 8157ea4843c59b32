using System.Numerics;
using Host;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// The player's side: who stands where, who comes back, and who sits at the camp fire.
partial class SceneManager
{
    const int PetSeat = 3;

    /// <summary>Ids of drones are numbers, as the places of monsters are.</summary>
    const string PetKey = "drone";

    /// <summary>Seconds in which a hero walks back to the own place.</summary>
    const float ReturnTime = 0.55f;

    /// <summary>Places by seat; the last one is the drone's.</summary>
    public static readonly int2[] RoleFormationArray = [new(2, 3), new(0, 1), new(0, 5), new(0, 3)];
    static readonly int2[] RoleReopenFormationArray = [new(4, 1), new(2, 1), new(3, 4), new(2, 2)];
    static readonly int2 FirePos = new(3, 2);

    /// <summary>Behind those who practise, so that it hides nobody.</summary>
    static readonly int2 PracticeFirePos = new(3, 6);

    // Beside the field, one in front and one behind.
    static readonly Vector3 leftMount = new(-4.72f, -4.05f, 1);
    static readonly Vector3 rightMount = new(-4.8f, -2.72f, 7);

    /// <summary>From here a new player's turrets come in when the guide speaks of them.</summary>
    static readonly Vector3 turretsAway = new(-3, 0, 0);

    RolePlayer? leftTurret;
    RolePlayer? rightTurret;
    Node? bonfire;
    bool isAtCamp;

    /// <summary>Heroes who are still on their way back to their places.</summary>
    int RestorationRoleIndex;

    /// <summary>Seats a hero, or empties the seat when the hero already has one.</summary>
    /// <param name="init">Restarts the stage with the new team.</param>
    public void UpdataRole(string roleID, int index, bool init)
    {
        var seats = SceneSaveData.RoleExist;
        seats[index] = seats.Contains(roleID) ? NullRoleID : roleID;
        SaveData();
        casinoExecutor.Invoke(CasinoExecutor.Msg_RefreshPetRoleLevel, []);
        if (init)
            RestartBattle(false, false);
    }

    /// <summary>Seats a hero that the player has just won, while the lessons last.</summary>
    public void AutomaticEntry(string id)
    {
        var seats = SceneSaveData.RoleExist;
        int taken = roleDataManager.RoleFormationSaveData.FormationMap.Count;
        bool isFree = !tutorialManager.Unlockall() && SceneSaveData.RoleUnlock.Contains(id) && !seats.Contains(id)
            && taken < SeatCount && SceneSaveData.LockMark[taken];
        if (!isFree)
            return;
        roleDataManager.AddRoleFormation(id, seats.IndexOf(NullRoleID), false);
        RestartBattle(false, true);
    }

    /// <summary>A hero has become stronger or weaker.</summary>
    public void RoleChangeAttribute(string roleID) =>
        HeroUnits.GetValueOrDefault(roleID)?.HandleMessage(MsgID_AttributeChanged, []);

    public void RoleChangeEquip(string roleID, List<EEquipType> equips) =>
        HeroUnits.GetValueOrDefault(roleID)?.HandleMessage(MsgID_EquipChanged, [equips]);

    /// <summary>A view reports a moment of its animation.</summary>
    public void OnRoleNotify(RoleBase role, int msgID)
    {
        if (role.CharacterType == ECharacterType.Fort)
            fortManager.Fire(role.HeroUnitID);
        else
            HeroUnits.GetValueOrDefault(role.HeroUnitID)?.HandleMessage(msgID, []);
    }

    /// <summary>Turrets stay from scene to scene.</summary>
    void PlaceTurrets()
    {
        leftTurret ??= MakeTurret(leftMount);
        rightTurret ??= MakeTurret(rightMount);
        fortManager.InitFort(leftTurret, rightTurret);
    }

    /// <summary>They roll to their places, unless they are there.</summary>
    public void BringTurrets()
    {
        audioManager.PlayFxOnce(AudioManager.Se_equipB, true, 1);
        leftTurret?.Node.MoveTo(leftMount, 0.6f).Ease(Ease.OutBack);
        rightTurret?.Node.MoveTo(rightMount, 0.8f).Ease(Ease.OutBack);
    }

    /// <summary>What stands further away is smaller.</summary>
    RolePlayer MakeTurret(Vector3 mount)
    {
        float scale = UnitScale * (1.1f - mount.Z * 0.03f);
        var node = UnitViews.Turret().Under(SceneCtrl.Node);
        node.Position = tutorialManager.TutorialSaveData.BattleStart ? mount : mount + turretsAway;
        node.Scale = new Vector2(-scale, scale);
        return node.Need<RolePlayer>();
    }

    /// <summary>The heroes of the formation by their seats.</summary>
    IEnumerable<string> SeatedHeroes() =>
        roleDataManager.RoleFormationSaveData.FormationMap
            .OrderBy(seat => seat.Value).Select(seat => seat.Key).ToList();

    /// <summary>A new player's hero.</summary>
    void GiveFirstHero()
    {
        string id = assetsManager.SpecialConfigPair["10"].UnlockID;
        if (SceneSaveData.RoleUnlock.Contains(id))
            return;
        SceneSaveData.RoleUnlock.Add(id);
        SceneSaveData.CanRoleUnlock.Remove(id);
        SceneSaveData.LockMark[0] = true;
        if (!SceneSaveData.RoleExist.Contains(id))
            roleDataManager.AddRoleFormation(id, 0, false);
        sceneExecutor.Invoke(SceneExecutor.MSG_UpdateRoleScore, []);
        eventManager.OnEventVLSetUserProperty("current_role_count", SceneSaveData.RoleUnlock.Count);
        SaveData();
    }

    /// <summary>Without anybody who can stand no stage could ever be won.</summary>
    void SeatSomebody()
    {
        if (SceneSaveData.RoleExist.TrueForAll(id => id == NullRoleID))
            roleDataManager.AddRoleFormation(SceneSaveData.RoleUnlock[0], 0, false);
        if (SceneSaveData.RoleExist.TrueForAll(id => id == NullRoleID || HasFallen(id)))
            SceneSaveData.RoleHp.Clear();
    }

    /// <summary>Who fell stays out for the rest of the chapter.</summary>
    bool HasFallen(string id) => SceneSaveData.RoleHp.GetValueOrDefault(id, 1) <= 0;

    void SpawnRole(string id)
    {
        if (HasFallen(id) || HeroUnits.ContainsKey(id) || !SceneSaveData.RoleExist.Contains(id))
            return;
        PlaceHero(id, RoleFormationArray, tutorialManager.TutorialSaveData.RoleShow);
    }

    void PlaceHero(string id, int2[] places, bool dynamic)
    {
        AddHero(id, places, dynamic).Appear(0, null, true);
        if (!tutorialManager.TutorialSaveData.RoleShow)
            TutorRoleLevel();
    }

    HeroUnit AddHero(string id, int2[] places, bool dynamic)
    {
        var row = assetsManager.RoleDataPair[id];
        var view = MakeView<RolePlayer>(row.Model, 1);
        view.Init(row);
        view.RefreshDisplay();
        int seat = roleDataManager.RoleFormationSaveData.FormationMap[id];
        var hero = new PlayerHero(ThisScope, view, row, places[seat], dynamic);
        HeroUnits.Add(id, hero);
        return hero;
    }

    void SpawnPetRole()
    {
        string id = SceneSaveData.PetExist;
        if (id == "" || HeroUnits.ContainsKey(PetKey))
            return;
        var row = assetsManager.PetDataPair[id];
        var view = MakeView<RolePlayer>(row.Model, 1);
        view.Init(row, PetKey);
        view.RefreshDisplay();
        var pet = new PetHero(ThisScope, view, row, RoleFormationArray[PetSeat]);
        HeroUnits.Add(PetKey, pet);
        pet.Appear(0, null, true);
    }

    /// <summary>Brings a hero to the own place for the next wave.</summary>
    void RestorationRole(string id)
    {
        if (!SceneSaveData.RoleExist.Contains(id) || HasFallen(id))
            return;
        RestorationRoleIndex++;
        bool isNew = !HeroUnits.TryGetValue(id, out var hero);
        hero ??= AddHero(id, RoleFormationArray, dynamic: true);
        if (tutorialManager.TutorialSaveData.RoleShow || isNew)
            hero.Restoration(isNew ? appearDis : 0, ReturnTime, isNew, RestorationEnd);
        else
            Await(RestorationEnd, 0.5f);
    }

    void RestorationEnd()
    {
        if (--RestorationRoleIndex == 0 && SceneState.Value == ESceneState.Loading)
            SceneReady();
    }

    /// <summary>The team rests at the fire; nothing comes and nobody fights.</summary>
    void Await()
    {
        isAtCamp = true;
        UpdateBgm();
        sceneExecutor.Invoke(SceneExecutor.Msg_ReopenDungeon, [false]);
        foreach (string id in SeatedHeroes())
            if (!HeroUnits.ContainsKey(id) && SceneSaveData.RoleExist.Contains(id))
                PlaceHero(id, RoleReopenFormationArray, tutorialManager.TutorialSaveData.RoleShow);
        ShowFire(FirePos);
    }

    void ShowFire(int2 cell)
    {
        bonfire ??= assetsManager.GetOtherPrefabByName("Huo")!.Make().Under(SceneCtrl.Node);
        bonfire.Position = Ground.Shown(PF.jobGridMap[cell].Position);
        bonfire.Active = true;
    }

    void HideFire()
    {
        if (bonfire != null)
            bonfire.Active = false;
    }
}
