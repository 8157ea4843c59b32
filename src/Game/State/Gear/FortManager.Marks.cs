using Marrowfel.UI;
using Utility;

namespace Marrowfel;

partial class FortManager
{
    /// <summary>Marks the base when its next level or break could be afforded, and has the screens show it.</summary>
    public void ResetPackMark()
    {
        fortSaveData.upLevel = CanLevelUp();
        guideExecutor.Invoke(GuideExecutor.Msg_RoleRedMarks, []);
        roleExecutor.Invoke(RoleExecutor.MSG_RefreshRoleRed, []);
    }

    bool CanLevelUp()
    {
        if (fortSaveData.fortForLevel >= assetsManager.fortLenels.Count)
            return false;
        bool isBreakDue = !fortSaveData.breakThroughs.GetValueOrDefault(fortSaveData.fortForLevel, true);
        return isBreakDue
            ? profitManager.DustProperty.Value >= new BigNum(fortLevel.DusCost)
            : profitManager.CoinProperty.Value >= new BigNum(fortLevel.Levelup_cost);
    }
}
