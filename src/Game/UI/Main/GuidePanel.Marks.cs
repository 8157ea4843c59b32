using System.Globalization;
using Brast;

namespace Marrowfel.UI;

// What is locked, and where something can be gained.
partial class GuidePanel
{
    const int FirstBox = (int)EDropItemType.WoodBox;
    const int LastBox = (int)EDropItemType.DiamondBox;
    const int MostBoxes = 99;
    const string HeroFeature = "3";

    bool newRole;

    /// <summary>The stage at which a place opens; none for the battle.</summary>
    int? UnlockStage(PanleType tab) => tab switch
    {
        PanleType.shop => sceneManager.baoxiang,
        PanleType.dungeon => sceneManager.Dungeon,
        PanleType.fight or PanleType.role => sceneManager.juese,
        _ => null,
    };

    bool IsLocked(PanleType tab) =>
        sceneManager.Level.Value < UnlockStage(tab)
        && !(tab is PanleType.fight or PanleType.role && tutorialManager.TutorialSaveData.RoleLevel);

    void UpdateMask()
    {
        for (int i = 0; i < tabs.Length; i++)
            tabs[i].Lock(IsLocked((PanleType)i));
    }

    void CountBoxes()
    {
        var bag = ThisScope.Need<BagManager>();
        int count = 0;
        for (int box = FirstBox; box <= LastBox; box++)
            count += bag.GetBagItem(box).number;
        var tab = TabOf(PanleType.shop);
        tab.Mark.Active = count > 0;
        tab.Number.Text = count > MostBoxes ? $"{MostBoxes}+" : count.ToString(CultureInfo.InvariantCulture);
    }

    void RoleRedChange()
    {
        var heroes = ThisScope.Need<RoleDataManager>();
        var fort = ThisScope.Need<FortManager>().fortSaveData;
        var progress = sceneManager.SceneSaveData;
        bool hero = newRole || fort.upLevel || fort.NewFort || progress.CanRoleUnlock.Count > 0
            || ThisScope.Need<BagManager>().BagRed();
        bool gear = false;
        foreach (string id in progress.RoleExist)
        {
            if (!progress.RoleUnlock.Contains(id) || !heroes.PackMarkWithRole.TryGetValue(id, out var marks))
                continue;
            hero |= marks.RoleUpLevel || marks.RoleStar || !heroes.GetRoleSaveData(id).GetUnlock;
            gear |= marks.EquipRedMark.ContainsValue(true);
        }
        var feature = ThisScope.Need<AssetsManager>().SpecialConfigPair[HeroFeature];
        int opens = int.Parse(feature.UnlockID, CultureInfo.InvariantCulture);
        TabOf(PanleType.role).Mark.Active = hero && sceneManager.Level.Value + 1 >= opens;
        TabOf(PanleType.fight).Mark.Active = gear;
    }
}
