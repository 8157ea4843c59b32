using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Simulation;

// New heroes, who fights, and what the team learns.
partial class HabitPlayer
{
    /// <summary>Single draws that bring heroes for sure; after them, keys are kept for ten draws at once.</summary>
    const int PromisedDraws = 5;

    /// <summary>Diamonds beyond the price of ten keys go into other things.</summary>
    const double KeysShareOfDiamonds = 2 / 3.0;

    IEnumerable<string> Team => battle.SceneSaveData.RoleExist.Where(heroes.IsOwned);

    void Recruit()
    {
        if (!battle.IsRecruitingOpen)
            return;
        var recruitment = new Recruitment(game.Scope);
        int owned = battle.SceneSaveData.RoleUnlock.Count;
        if (store.StoreSaveData.FreeLottery)
            recruitment.Draw(Typeofdraw.Singledraw);
        if (store.StoreSaveData.AdLottery)
            Watch(() => recruitment.DrawForVideo(static () => { }));
        while (SingleDraws < PromisedDraws && recruitment.Draw(Typeofdraw.Singledraw))
        {
        }
        BuyKeys(recruitment.Price(Typeofdraw.tenDraws));
        while (recruitment.Draw(Typeofdraw.tenDraws))
        {
        }
        UseFragments();
        if (battle.SceneSaveData.RoleUnlock.Count > owned)
            ChooseTeam();
    }

    int SingleDraws => bag.bagSaveData.TypeofdrawForNumber.GetValueOrDefault(Typeofdraw.Singledraw);

    /// <param name="number">What ten draws cost.</param>
    void BuyKeys(int number)
    {
        var key = tables.AllGoodsConfigPair["shop_key_1"];
        var enough = new BigNum(number * StoreManager.DiamondPrice(key) / KeysShareOfDiamonds, 0);
        while (balances.DiamondProperty.Value >= enough
            && store.BuyForDiamonds(key, (int)EDropItemType.Key, number))
        {
        }
    }

    void UseFragments()
    {
        foreach (string id in battle.SceneSaveData.CanRoleUnlock.ToArray())
            store.UnlockForFragments(id);
        foreach (string id in Team)
            if (bag.WildcardsOf(id) is { number: > 0 } wildcards)
                bag.ExchangeWildcards(id, wildcards.number);
        foreach (string id in battle.SceneSaveData.RoleUnlock.ToArray())
            while (heroes.AddStar(id))
            {
            }
    }

    /// <summary>Whoever makes the team stronger takes over the levels of one who fights.</summary>
    void ChooseTeam()
    {
        foreach (string newcomer in battle.SceneSaveData.RoleUnlock.Except(Team).ToArray())
        {
            if (heroes.Join(newcomer))
                continue;
            string weakest = Team.ToArray().MaxBy(id => heroes.ScoreAfterTakeOver(id, newcomer))!;
            if (heroes.ScoreAfterTakeOver(weakest, newcomer) > heroes.GetAllScore())
                heroes.TakeOver(weakest, newcomer);
        }
    }

    /// <summary>Spends all there is, always on what has fallen behind most.</summary>
    void Train()
    {
        if (!battle.AreHeroesOpen)
            return;
        var levels = new LevelRise(game.Scope);
        var limits = new LimitBreak(game.Scope);
        var gear = new EquipRise(game.Scope);
        while (Break(limits) | Raise(levels) | RaiseGear(gear) | RaiseDrone())
        {
        }
    }

    bool Break(LimitBreak limits)
    {
        var dust = balances.DustProperty.Value;
        if (IsPayable(turret.GetPath()))
            return limits.BreakTurret();
        return Team.FirstOrDefault(id => IsPayable(heroes.GetPath(id))) is { } hero && limits.BreakHero(hero);

        bool IsPayable(LevelPath path) => path.Dust > 0 && dust >= new BigNum(path.Dust);
    }

    /// <summary>No hero outgrows the turret, so that it is the turret's turn once all have caught up.</summary>
    bool Raise(LevelRise levels)
    {
        var coins = balances.CoinProperty.Value;
        string? behind = Team
            .Where(id => heroes.GetPath(id) is { IsTop: false, IsCapped: false, Dust: 0 })
            .MinBy(id => heroes.GetRoleSaveData(id).Level);
        if (behind != null)
            return heroes.GetPath(behind).CanRise(coins) && levels.RaiseHero(behind);
        return turret.GetPath().CanRise(coins) && levels.RaiseTurret();
    }

    bool RaiseGear(EquipRise gear)
    {
        string? behind = Team.MinBy(id => heroes.GetRoleSaveData(id).EquipLevel.Values.Sum());
        return habits.LeavesOut != Pursuit.Gear && behind != null
            && heroes.GetEquipPlan(behind).OfferAll().Values.Any(offer => offer.Levels > 0)
            && gear.RaiseAll(behind);
    }

    bool RaiseDrone()
    {
        string drone = battle.SceneSaveData.PetExist;
        return habits.LeavesOut != Pursuit.Drone && heroes.HasPet
            && heroes.GetPetRoleData(drone).Level < Team.Min(id => heroes.GetRoleSaveData(id).Level)
            && heroes.RaisePet(drone);
    }

    /// <summary>Coins would buy a level, but only dust opens the way to it.</summary>
    bool IsHeldByDust => turret.GetPath() is { Dust: > 0 } path
        && balances.CoinProperty.Value >= new BigNum(path.Price(path.Level))
        && Team.All(id => heroes.GetPath(id) is { Dust: > 0 } or { IsCapped: true });
}
