using Brast;
using Marrowfel.UI;

namespace Marrowfel;

// Who belongs to the team.
partial class SceneManager
{
    /// <summary>Who fights, in the order of the seats.</summary>
    public IEnumerable<string> Team => SceneSaveData.RoleExist.Where(id => id != NullRoleID);

    /// <summary>
    /// Somebody fights who doesn't belong to the team any more: the stage began while the player was trying others.
    /// </summary>
    public bool HasStranger =>
        HeroUnits.Any(unit => unit.Value is PlayerHero && !SceneSaveData.RoleExist.Contains(unit.Key));

    /// <summary>Seats a hero. One who already has a seat leaves it, whichever was named.</summary>
    /// <param name="init">Restarts the stage with the new team.</param>
    public void UpdataRole(string roleID, int index, bool init)
    {
        var seats = SceneSaveData.RoleExist;
        int taken = seats.IndexOf(roleID);
        if (taken >= 0)
            seats[taken] = NullRoleID;
        else
            seats[index] = roleID;
        SaveData();
        ShowNewTeam();
        if (init)
            RestartBattle();
    }

    /// <summary>Wherever the team is seen, also in pages that are open.</summary>
    void ShowNewTeam()
    {
        casinoExecutor.Invoke(CasinoExecutor.Msg_RefreshPetRoleLevel, []);
        sceneExecutor.Invoke(SceneExecutor.MSG_UpdateRoleScore, []);
        ThisScope.Need<RoleExecutor>().Invoke(RoleExecutor.Msg_RefreshRoleLevel, []);
        ThisScope.Need<EquipExecutor>().Invoke(EquipExecutor.Msg_UpdateRole, []);
    }

    /// <summary>
    /// Seats a hero that the player has just won, while the lessons last. It walks in with the next wave: what the team
    /// has reached stays.
    /// </summary>
    public void AutomaticEntry(string id)
    {
        var seats = SceneSaveData.RoleExist;
        int taken = roleDataManager.RoleFormationSaveData.FormationMap.Count;
        bool isFree = !tutorialManager.Unlockall() && SceneSaveData.RoleUnlock.Contains(id) && !seats.Contains(id)
            && taken < SeatCount && SceneSaveData.LockMark[taken];
        if (!isFree)
            return;
        roleDataManager.AddRoleFormation(id, seats.IndexOf(NullRoleID), false);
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
        ReportHeroCount();
        SaveData();
    }

    /// <summary>Tells the analytics how many heroes the player owns.</summary>
    public void ReportHeroCount() =>
        eventManager.OnEventVLSetUserProperty(EventManager.VL_current_role_count, $"{SceneSaveData.RoleUnlock.Count}");

    /// <summary>Without anybody who can stand no stage could ever be won.</summary>
    void SeatSomebody()
    {
        if (!Team.Any())
            roleDataManager.AddRoleFormation(SceneSaveData.RoleUnlock[0], 0, false);
        if (Team.All(HasFallen))
            SceneSaveData.RoleHp.Clear();
    }

    /// <summary>Whoever fell stays out for the rest of the chapter, or of a dungeon run.</summary>
    public bool HasFallen(string id) =>
        dungeonManager.DungeonFlag ? dungeonManager.HasFallen(id) : SceneSaveData.RoleHp.GetValueOrDefault(id, 1) <= 0;
}
