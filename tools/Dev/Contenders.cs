using Brast;
using Marrowfel;

namespace Dev;

/// <summary>A team, a turret and equipment that are always as strong as the chapter expects.</summary>
sealed class Contenders
{
    readonly string[] team;
    readonly SceneManager scene;
    readonly RoleDataManager heroes;
    readonly FortManager turret;
    int level;

    /// <param name="team">Their ids; without any the first three heroes of all.</param>
    public Contenders(ILifeScope game, params string[] team)
    {
        this.team = team.Length > 0 ? team : GrownPlayer.Team;
        scene = game.Need<SceneManager>();
        heroes = game.Need<RoleDataManager>();
        turret = game.Need<FortManager>();
        FinishLessons(game.Need<TutorialManager>().TutorialSaveData);
        RefuseOffers(game);
        scene.LockAll();
        var seats = scene.SceneSaveData.RoleExist;
        heroes.RoleFormationSaveData.FormationMap.Clear();
        for (int seat = 0; seat < seats.Count; seat++)
            seats[seat] = SceneManager.NullRoleID;
        foreach (string id in this.team)
            heroes.AddRoleFormation(id, seats.IndexOf(SceneManager.NullRoleID), false);
    }

    /// <summary>Gives all the level that the chapter was built for.</summary>
    public void KeepUp()
    {
        int wanted = (int)Math.Round(Balance.Growth.ReferenceLevel(scene.Chapter.Value));
        if (wanted == level)
            return;
        level = wanted;
        turret.fortSaveData.fortForLevel = level;
        foreach (int step in turret.fortSaveData.breakThroughs.Keys.ToArray())
            turret.fortSaveData.breakThroughs[step] = step < level;
        foreach (string id in team)
        {
            var hero = heroes.GetRoleData(id);
            hero.Level = level;
            foreach (var slot in hero.EquipLevel.Keys.ToArray())
                hero.EquipLevel[slot] = level;
            heroes.ReLoadRoleAttribute(id);
        }
    }

    static void FinishLessons(TutorialSaveData lessons)
    {
        lessons.BattleStart = lessons.RoleLevel = lessons.RoleShow = lessons.KeyBox = lessons.EquipLevel = true;
        lessons.FirstBuy = lessons.Recruit = lessons.CasinoUnlock = true;
    }

    /// <summary>Windows that come uncalled would hide the fight, and hold it until somebody answers.</summary>
    static void RefuseOffers(ILifeScope game)
    {
        var had = game.Need<TutorialManager>().TutorialSaveData;
        had.PopRate = had.Starter = had.RoundWorld = true;
        game.Need<FortManager>().fortSaveData.InitOpen = true;
        foreach (int offer in game.Need<AssetsManager>().PromotionConfigPair.Keys)
            game.Need<StoreManager>().StoreSaveData.PromotionPair[offer] = new() { Buyed = true };
    }
}
