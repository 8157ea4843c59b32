using Brast;
using Host;
using Marrowfel.UI;

namespace Marrowfel;

// The turret kinds, and the two units that stand beside the battlefield.
partial class FortManager
{
    readonly Dictionary<string, FortUnit> units = [];

    RolePlayer? leftView, rightView;

    public FortUnit? leftFort { get; private set; }
    public FortUnit? rigthFort { get; private set; }

    /// <summary>Builds the units of the selected turret on two views.</summary>
    public void InitFort(RolePlayer leftBase, RolePlayer rightBase)
    {
        (leftView, rightView) = (leftBase, rightBase);
        leftFort?.Dispose();
        rigthFort?.Dispose();
        units.Clear();
        leftFort = MakeUnit(leftBase, 1);
        rigthFort = MakeUnit(rightBase, 2);
    }

    public void UpdateFort()
    {
        if (leftView != null && rightView != null)
            InitFort(leftView, rightView);
    }

    public void UnLockFort(int ID)
    {
        if (fortSaveData.fortIDs.Contains(ID))
            return;
        fortSaveData.fortIDs.Add(ID);
        fortSaveData.NewFort = true;
        SaveData();
        guideExecutor.Invoke(GuideExecutor.Msg_RoleRedMarks, []);
        roleExecutor.Invoke(RoleExecutor.MSG_RefreshRoleRed, []);
        roleExecutor.Invoke(RoleExecutor.MSG_RefreshUser, []);
    }

    /// <summary>Selects one of the player's turrets, from which all heroes gain.</summary>
    /// <returns>False for a turret that the player doesn't own.</returns>
    public bool UserFort(int ID)
    {
        if (!fortSaveData.fortIDs.Contains(ID))
            return false;
        var heroes = ThisScope.Need<RoleDataManager>();
        float oldScore = heroes.GetAllScore();
        fortSaveData.fortID = ID;
        SaveData();
        UpdateFort();
        StrengthenHeroes();
        userDetailExecutor.Invoke(UserDetailExecutor.Msg_ChangeBatter, []);
        roleExecutor.Invoke(RoleExecutor.MSG_RefreshUser, []);
        heroes.ShowPromote(oldScore);
        return true;
    }

    /// <summary>The player has looked at the new turret.</summary>
    public void SeeTurrets()
    {
        if (!fortSaveData.NewFort)
            return;
        fortSaveData.NewFort = false;
        SaveData();
        guideExecutor.Invoke(GuideExecutor.Msg_RoleRedMarks, []);
        roleExecutor.Invoke(RoleExecutor.MSG_RefreshRoleRed, []);
        roleExecutor.Invoke(RoleExecutor.MSG_RefreshUser, []);
    }

    /// <summary>What the turret gives has changed, for those who fight and for those who rest.</summary>
    public void StrengthenHeroes()
    {
        ThisScope.Need<RoleDataManager>().AttributeChange();
        foreach (string id in sceneManager.SceneSaveData.RoleExist)
            sceneManager.RoleChangeAttribute(id);
    }

    /// <summary>What the turrets fire: each battery has bullets of its own; the first also serve without one.</summary>
    public Template GetBullet() =>
        assetsManager.AllSceneBulletPair[$"MF_img_{attribute.Model}_{batteryType?.ID ?? 1}"];

    FortUnit MakeUnit(RolePlayer view, int mount)
    {
        string key = $"{attribute.ID}{mount}";
        view.Init(attribute, key, Growth);
        view.RefreshDisplay();
        return units[key] = new FortUnit(ThisScope, attribute, view);
    }
}
