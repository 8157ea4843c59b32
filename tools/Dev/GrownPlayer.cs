using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev;

/// <summary>Brings a new player to where the pages about growing have something to show.</summary>
static class GrownPlayer
{
    const int TopLevel = 300;
    const int Breaks = 10;

    /// <summary>The first is everybody's first hero.</summary>
    public static readonly string[] Team = ["6600001", "6600002", "6600003"];

    /// <param name="state">"new", "poor", "break", "top" or anything else for a player in the middle.</param>
    public static void Give(ILifeScope game, string state)
    {
        SkipOffer(game);
        if (state == "break")
            TellApart(game);
        var progress = game.Need<SceneManager>().SceneSaveData;
        progress.Chapter = 12;
        progress.ChapterIndex = 4;
        game.Need<FortManager>().fortSaveData.InitOpen = true;      // the window with the first battery
        game.Need<SceneManager>().Level.Value = 130;
        game.Need<TutorialManager>().TutorialSaveData.BattleStart = true;
        game.Need<ResourceExecutor>().Show();
        bool isPoor = state == "poor";
        var balances = game.Need<ProfitManager>();
        balances.CoinProperty.Value = new BigNum(isPoor ? 12 : 12_500_000);
        balances.DiamondProperty.Value = new BigNum(1840);
        balances.DustProperty.Value = new BigNum(isPoor ? 3 : 3260);
        balances.StoneProperty.Value = new BigNum(isPoor ? 3 : 8420);
        if (state == "new")
            return;
        var heroes = game.Need<RoleDataManager>();
        foreach (string id in Team.Where(id => !progress.RoleUnlock.Contains(id)))
        {
            progress.RoleUnlock.Add(id);
            heroes.AddRoleFormation(id, progress.RoleExist.IndexOf(SceneManager.NullRoleID), false);
        }
        Grow(game, state);
    }

    /// <summary>There is one a day, and its window would lie over the page.</summary>
    static void SkipOffer(ILifeScope game)
    {
        int id = game.Need<AssetsManager>().PromotionConfigPair.Keys.First();
        game.Need<StoreManager>().StoreSaveData.PromotionPair[id] =
            new() { Id = id, Seen = true, Buyed = true, MarkDT = App.Current.Clock.Now };
    }

    /// <summary>
    /// The tables raise attack, defence and health alike. A page that mixes them up is only seen where they differ.
    /// </summary>
    public static void TellApart(ILifeScope game)
    {
        var tables = game.Need<AssetsManager>();
        foreach (var row in tables.fortLenels.Where(row => row.AtkPercent > 0))
            (row.DefPercent, row.HpPercent) = (row.AtkPercent + 0.01f, row.AtkPercent + 0.02f);
        foreach (var row in tables.RoleStarts.Values)
            (row.DefPercent, row.HpPercent) = (row.AtkPercent + 0.01f, row.AtkPercent + 0.02f);
    }

    static void Grow(ILifeScope game, string state)
    {
        var heroes = game.Need<RoleDataManager>();
        var turret = game.Need<FortManager>();
        turret.fortSaveData.fortForLevel = state == "top" ? TopLevel : 50;
        turret.fortSaveData.Quality = 0;
        foreach (int level in turret.fortSaveData.breakThroughs.Keys.ToArray())
            turret.fortSaveData.breakThroughs[level] = level < turret.fortSaveData.fortForLevel;
        turret.UpdateFort();
        (int Level, int Stars)[] grown = state == "break" ? [(35, 3), (35, 2), (35, 4)] : [(46, 3), (44, 7), (40, 4)];
        for (int i = 0; i < Team.Length; i++)
        {
            var hero = heroes.GetRoleData(Team[i]);
            (hero.Level, hero.StarLevel) = state == "top" ? (TopLevel, 30) : grown[i];
            int breaks = state == "top" ? Breaks : hero.Level > 35 ? 2 : 1;
            while (hero.Quality < breaks)
                heroes.OnChangeQuality(Team[i]);
            hero.EquipLevel[EEquipType.Weapon] = state == "top" ? TopLevel : 38;
            hero.EquipLevel[EEquipType.Body] = state == "top" ? TopLevel : 36;
            hero.EquipLevel[EEquipType.Head] = state == "top" ? TopLevel : 40;
            heroes.ReLoadRoleAttribute(Team[i]);
        }
    }
}
