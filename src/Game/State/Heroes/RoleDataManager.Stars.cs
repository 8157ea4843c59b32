using Brast;
using Marrowfel.UI;

namespace Marrowfel;

// Stars are made of the hero's own fragments, and of nothing else. So are heroes that the player doesn't own yet.
partial class RoleDataManager
{
    public bool IsOwned(string id) => sceneManager.SceneSaveData.RoleUnlock.Contains(id);

    public bool HasAllStars(string id) => GetRoleSaveData(id).StarLevel >= assetsManager.RoleStarts.Count;

    /// <summary>For the next star or for the hero itself; 0 when there is nothing that fragments could bring.</summary>
    public int FragmentsNeeded(string id) => IsOwned(id)
        ? assetsManager.RoleStarts.GetValueOrDefault(GetRoleSaveData(id).StarLevel + 1)?.ShardNub ?? 0
        : Math.Max(0, assetsManager.RoleDataPair[id].Pieces_num);

    /// <summary>The fragments suffice for the next star, or for the hero itself.</summary>
    public bool HasFragments(string id) =>
        FragmentsNeeded(id) is > 0 and int needed && GetRoleSaveData(id).fragment >= needed;

    /// <summary>
    /// How many fragments of a kind there are, of as many as the hero or his next star takes, such as 6/120. Empty when
    /// they could bring nothing.
    /// </summary>
    public string CountFragments(int item) =>
        assetsManager.RoleDatas.Find(row => row.Pieces_id == item) is { } hero
        && FragmentsNeeded(hero.ID) is > 0 and int needed
            ? $"{GetRoleSaveData(hero.ID).fragment}/{needed}"
            : "";

    /// <summary>What the hero could do with one star more.</summary>
    public HeroStats GetStatsWithNextStar(string id)
    {
        int stars = GetRoleSaveData(id).StarLevel;
        var now = GetStats(id);
        return now with
        {
            Attack = now.Attack * StartsAtkPercent(stars + 1) / StartsAtkPercent(stars),
            Defence = now.Defence * StartsDefPercent(stars + 1) / StartsDefPercent(stars),
            Health = now.Health * StartsHpPercent(stars + 1) / StartsHpPercent(stars),
        };
    }

    /// <summary>Makes the next star of fragments.</summary>
    /// <returns>False when there are too few, or no star is left to get.</returns>
    public bool AddStar(string id)
    {
        if (!IsOwned(id) || !HasFragments(id))
            return false;
        float oldScore = GetAllScore();
        var hero = GetRoleSaveData(id);
        hero.fragment -= FragmentsNeeded(id);
        hero.StarLevel++;
        SaveRoleData(id);
        ThisScope.Need<BagManager>().SetBagData(assetsManager.RoleDataPair[id].Pieces_id, hero.fragment);
        ReLoadRoleAttribute(id);
        sceneManager.RoleChangeAttribute(id);
        ShowFragments(id);
        ReportStar(hero);
        ShowPromote(oldScore);
        return true;
    }

    /// <summary>The number of a hero's fragments has changed, and with it what marks say.</summary>
    public void ShowFragments(string id)
    {
        ResetPackMark(id);
        ThisScope.Need<GuideExecutor>().Invoke(GuideExecutor.Msg_RoleRedMarks, []);
        ThisScope.Need<RoleExecutor>().Invoke(RoleExecutor.Msg_RefreshRoleLevel, []);
        ThisScope.Need<RoleDetailExecutor>().Invoke(RoleDetailExecutor.MSG_UpdateFragment, []);
    }

    void ReportStar(RoleSaveData hero) => eventManager.OnEventVL_Array(EventManager.VL_upgrade, new()
    {
        [EventManager.VL_target_key] = EventManager.VL_role_starup,
        [EventManager.VL_target_id] = hero.ID,
        [EventManager.VL_levels] = hero.StarLevel,
    });
}
