using System.Globalization;
using Brast;

namespace Marrowfel.UI;

// What is locked, and where something can be gained.
partial class GuidePanel
{
    const int MostBoxes = 99;

    bool newRole;

    /// <summary>The stage at which a place opens; none for the battle.</summary>
    int? UnlockStage(PanleType tab) => tab switch
    {
        PanleType.shop => sceneManager.baoxiang,
        PanleType.dungeon => sceneManager.Dungeon,
        PanleType.fight or PanleType.role => sceneManager.juese,
        _ => null,
    };

    bool IsLocked(PanleType tab) => tab is PanleType.fight or PanleType.role
        ? !sceneManager.AreHeroesOpen
        : sceneManager.Furthest < UnlockStage(tab);

    void UpdateMask()
    {
        for (int i = 0; i < tabs.Length; i++)
            tabs[i].Lock(!IsOpen((PanleType)i));
        CountBoxes();
        RoleRedChange();
    }

    bool IsOpen(PanleType tab) => !IsLocked(tab);

    void CountBoxes()
    {
        int count = ThisScope.Need<BagManager>().BoxCount;
        var tab = TabOf(PanleType.shop);
        tab.Mark.Active = count > 0 && IsOpen(PanleType.shop);
        tab.Number.Text = count > MostBoxes ? $"{MostBoxes}+" : count.ToString(CultureInfo.InvariantCulture);
    }

    void RoleRedChange()
    {
        TabOf(PanleType.role).Mark.Active = IsOpen(PanleType.role) && HasHeroNews();
        TabOf(PanleType.fight).Mark.Active = IsOpen(PanleType.fight)
            && TeamMarks().Any(marks => marks.EquipRedMark.ContainsValue(true));
    }

    /// <summary>A mark leads to something: places that can't be opened yet have none.</summary>
    bool HasHeroNews()
    {
        var fort = ThisScope.Need<FortManager>().fortSaveData;
        return newRole || fort.upLevel
            || TeamMarks().Any(marks => marks.RoleUpLevel || marks.RoleStar)
            || fort.NewFort
            || ThisScope.Need<BagManager>().BagRed()
            || ThisScope.Need<BagManager>().HandbookRed();
    }

    /// <summary>Of those who fight and are the player's own.</summary>
    IEnumerable<RoleRedSteat> TeamMarks()
    {
        var marks = ThisScope.Need<RoleDataManager>().PackMarkWithRole;
        return sceneManager.SceneSaveData.RoleExist.Where(marks.ContainsKey).Select(id => marks[id]);
    }
}
