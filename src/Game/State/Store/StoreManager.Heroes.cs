using System.Globalization;
using Brast;
using Host;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

// Heroes, their fragments and pets as rewards.
partial class StoreManager
{
    /// <summary>A hero that the player already has turns into fragments, which always join the batch.</summary>
    /// <returns>False when there is no such hero.</returns>
    bool RewardRole(int id, BigNum value, bool AddData)
    {
        string heroID = id.ToString(CultureInfo.InvariantCulture);
        if (!assetsManager.RoleDataPair.TryGetValue(heroID, out var hero))
        {
            Log.Error($"There is no hero {heroID} to give");
            return false;
        }
        if (roleDataManager.IsOwned(heroID))
        {
            Reward(EGoodsType.RoleFragment, hero.Pieces_id, hero.SalvagePieces, NullString, AddData: true);
        }
        else
        {
            UnlockRole(heroID);
            if (AddData)
                batch.Add(EGoodsType.Role, id, value);
        }
        eventManager.OnEventVL_Array(EventManager.VL_upgrade, new()
        {
            [EventManager.VL_target_key] = EventManager.VL_role_starup,
            [EventManager.VL_target_id] = heroID,
            [EventManager.VL_levels] = 0,
        });
        return true;
    }

    /// <summary>Makes a hero of its fragments; false when there are too few.</summary>
    public bool UnlockForFragments(string heroID)
    {
        var hero = assetsManager.RoleDataPair[heroID];
        var record = roleDataManager.GetRoleSaveData(heroID);
        if (roleDataManager.IsOwned(heroID) || !roleDataManager.HasFragments(heroID))
            return false;
        record.fragment -= hero.Pieces_num;
        roleDataManager.SaveRoleData(heroID);
        bagManager.SetBagData(hero.Pieces_id, record.fragment);
        UnlockRole(heroID);
        roleDataManager.ReLoadRoleAttribute(heroID);
        roleDataManager.ShowFragments(heroID);
        return true;
    }

    void UnlockRole(string heroID)
    {
        Scene.RoleUnlock.Add(heroID);
        Scene.CanRoleUnlock.Remove(heroID);
        sceneManager.SaveData();
        guideExecutor.MarkNewHero(true);
        sceneManager.ReportHeroCount();
        sceneManager.AutomaticEntry(heroID);
    }

    /// <summary>Fragments also count for their hero: enough of them unlock him or make his next star.</summary>
    void AddFragments(int item, int value)
    {
        var hero = assetsManager.RoleDatas.Find(row => row.Pieces_id == item);
        if (hero == null)
            return;
        var record = roleDataManager.GetRoleSaveData(hero.ID);
        record.fragment = Sum(record.fragment, value);
        roleDataManager.SaveRoleData(hero.ID);
        bool isReady = record.fragment >= hero.Pieces_num
            && !roleDataManager.IsOwned(hero.ID)
            && !Scene.CanRoleUnlock.Contains(hero.ID);
        if (isReady)
        {
            Scene.CanRoleUnlock.Add(hero.ID);
            sceneManager.SaveData();
        }
        roleDataManager.ShowFragments(hero.ID);
    }

    /// <summary>The first pet flies along at once.</summary>
    bool UnlockPet(string petID)
    {
        if (!assetsManager.PetDataPair.ContainsKey(petID))
            return false;
        if (!Scene.PetUnlock.Contains(petID))
            Scene.PetUnlock.Add(petID);
        if (Scene.PetExist == "")
            Scene.PetExist = petID;
        sceneManager.SaveData();
        sceneManager.WelcomePet();
        ThisScope.Need<PetUnlockExecutor>().Invoke(PetUnlockExecutor.unLock, []);
        return true;
    }

    SceneSaveData Scene => sceneManager.SceneSaveData;
}
