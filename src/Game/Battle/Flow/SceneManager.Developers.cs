namespace Marrowfel;

// For developers' tools and tests; no screen leads here.
partial class SceneManager
{
    /// <summary>Goes to a stage, counted from 1.</summary>
    public void IngameCMDChangeLevel(int value)
    {
        int level = Math.Clamp(value - 1, 0, maxLevel - 1);
        Level.SetValueWithoutEvent(level);
        SceneSaveData.LevelIndex = SceneSaveData.Furthest = level;
        SceneSaveData.isWon = false;
        SetChapter();
        RestartBattle();
    }

    /// <summary>Gives the player every hero.</summary>
    public void LockAll()
    {
        foreach (string id in assetsManager.RoleDataPair.Keys.Where(id => !SceneSaveData.RoleUnlock.Contains(id)))
            SceneSaveData.RoleUnlock.Add(id);
        SceneSaveData.CanRoleUnlock.Clear();
        SaveData();
        ReportHeroCount();
    }

    /// <summary>Starts an offer, if there is one with this number.</summary>
    public void GetPromotion(int index)
    {
        if (assetsManager.PromotionConfigPair.TryGetValue(index, out var promotion))
            storeManager.AddPromotion(promotion, false);
    }
}
