using Brast;
using Marrowfel.UI;

namespace Marrowfel;

// Points become rewards: those of opened boxes along a chain without an end, those of the hero handbook once each.
partial class BagManager
{
    const int BoxMilestones = 1;

    /// <summary>Nobody opens so many boxes, and each milestone on the way would be paid by itself.</summary>
    const int MostPoints = 100_000;

    readonly List<TreasurePoint> GainPoint = [];

    /// <summary>Handbook rewards that can be claimed now.</summary>
    public List<int> canPointIDS { get; } = [];

    /// <summary>The handbook reward that the player works towards.</summary>
    public int PointID { get; private set; }

    List<TreasurePoint> Points => assetsManager.TreasurePointPaitForType[BoxMilestones];

    /// <summary>Claims every milestone that the points of opened boxes pay for.</summary>
    public void GainPointBox()
    {
        var (id, point) = GainPointBox(bagSaveData.pointID, bagSaveData.point);
        if (GainPoint.Count == 0)
            return;
        bagSaveData.pointID = id;
        bagSaveData.point = point;
        SaveData();
        storeManager.RewardTogether(() =>
        {
            foreach (var row in GainPoint)
                storeManager.RewardAll(row.EGoodsType, row.Rewards, row.Number, EventManager.VL_integral);
        });
    }

    /// <summary>How far points reach from a milestone on: the next one after that, and the points left.</summary>
    public (int id, int point) GainPointBox(int id, int point)
    {
        GainPoint.Clear();
        int index = Math.Max(0, Points.FindLastIndex(milestone => milestone.Id == id));
        // A milestone without a price would be reached for ever.
        while (Points[index].Point > 0 && point >= Points[index].Point)
        {
            GainPoint.Add(Points[index]);
            point -= Points[index].Point;
            index = NextPoint(index);
        }
        return (Points[index].Id, point);
    }

    /// <summary>The chain goes on at its mark after the last milestone.</summary>
    public int NextPoint(int index) =>
        index + 1 < Points.Count ? index + 1 : Math.Max(0, Points.FindIndex(milestone => milestone.IsLoop == 1));

    /// <summary>Adds points of the hero handbook.</summary>
    public void AllIntegralChange(int Integral)
    {
        bagSaveData.AllIntegral += Integral;
        SaveData();
        UpdatePointIDs();
    }

    /// <summary>Finds out which handbook rewards are reached, and which is next.</summary>
    public void UpdatePointIDs()
    {
        PointID = assetsManager.CodexRewardList[^1].Id;
        int previous = 0;
        foreach (var reward in assetsManager.CodexRewardList)
        {
            bool isClaimed = bagSaveData.IntegralIDs.Contains(reward.Id);
            if (bagSaveData.AllIntegral >= reward.Points && !isClaimed && !canPointIDS.Contains(reward.Id))
                canPointIDS.Add(reward.Id);
            if (bagSaveData.AllIntegral >= previous && bagSaveData.AllIntegral <= reward.Points && !isClaimed)
                PointID = reward.Id;
            previous = reward.Points;
        }
    }

    /// <summary>The handbook pays for each hero that the player owns, and once more for each of its stars.</summary>
    public bool HasIntegral(string heroID)
    {
        var heroes = ThisScope.Need<RoleDataManager>();
        if (!heroes.IsOwned(heroID))
            return false;
        var hero = heroes.GetRoleSaveData(heroID);
        return !hero.GetUnlock || hero.Integral < hero.StarLevel;
    }

    /// <summary>Collects the points for a hero, or for one of its stars.</summary>
    /// <returns>False when all were collected.</returns>
    public bool GetIntegral(string heroID)
    {
        if (!HasIntegral(heroID))
            return false;
        var heroes = ThisScope.Need<RoleDataManager>();
        var hero = heroes.GetRoleSaveData(heroID);
        if (hero.GetUnlock)
            hero.Integral++;
        hero.GetUnlock = true;
        heroes.SaveRoleData(heroID);
        AllIntegralChange(assetsManager.RoleDataPair[heroID].guide_num);
        TellHandbook();
        return true;
    }

    /// <summary>The handbook has points or rewards to collect, or a hero who can join.</summary>
    public bool HandbookRed()
    {
        var progress = ThisScope.Need<SceneManager>().SceneSaveData;
        return canPointIDS.Count > 0 || progress.CanRoleUnlock.Count > 0 || progress.RoleUnlock.Exists(HasIntegral);
    }

    /// <summary>Claims a handbook reward, or with 0 all that are reached.</summary>
    /// <returns>False when it isn't reached, or was claimed.</returns>
    public bool GetIntegralReward(int id)
    {
        int[] claimed = id == 0 ? [.. canPointIDS] : [.. canPointIDS.Where(one => one == id)];
        if (claimed.Length == 0)
            return false;
        canPointIDS.RemoveAll(claimed.Contains);
        bagSaveData.IntegralIDs.AddRange(claimed);
        SaveData();
        storeManager.RewardTogether(() =>
        {
            foreach (var row in claimed.Select(one => assetsManager.CodexRewardPair[one]))
                storeManager.RewardAll(row.EGoodsType, row.Reward, row.Number, EventManager.VL_collection);
        }, "album");
        TellHandbook();
        return true;
    }

    void TellHandbook()
    {
        roleExecutor.Invoke(RoleExecutor.MSG_RefreshSealRed, []);
        guideExecutor.Invoke(GuideExecutor.Msg_RoleRedMarks, []);
    }
}
