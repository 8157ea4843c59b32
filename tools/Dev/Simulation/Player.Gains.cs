using Marrowfel;
using Marrowfel.UI;
using Utility;

namespace Dev.Simulation;

// What comes in: rewards of all kinds, boxes, the slot machine, idle income, new heroes.
partial class Player
{
    /// <summary>Seconds that a spin takes, alone or with others at once.</summary>
    const double SlowSpin = 2.9;
    const double FastSpin = 3.6;

    /// <summary>The slot machine opens when the first lesson is over.</summary>
    const int FirstSpins = 3;

    /// <summary>Single draws that bring heroes for sure; after them, keys are kept for ten draws at once.</summary>
    const int PromisedDraws = 5;

    /// <summary>Diamonds beyond the price of ten keys go into other things.</summary>
    const double KeysShareOfDiamonds = 2 / 3.0;

    readonly Dictionary<Typeofdraw, int> draws = [];
    double lastIncome;
    double spinTime;
    int boxPoints;
    int legendPoints;

    public int Draws => draws.GetValueOrDefault(Typeofdraw.Singledraw) + draws.GetValueOrDefault(Typeofdraw.tenDraws);

    double CoinFactor => tables.LevelCoinDrops.Find(row => row.Level >= Chapter)!.CoinDropMuti;
    IncomeConfig Income => tables.IncomeConfigs.Find(row => row.level >= Chapter)!;

    /// <summary>Time passes; the slot machine runs beside everything else as long as there is stamina.</summary>
    void Pass(double hours)
    {
        Clock += hours;
        if (!isAlone)
            Played += hours;
        if (Stage < FirstSpins || isAlone && isAtCamp)
            return;
        spinTime += hours / Second;
        if (Purse[EGoodsType.Ap] < 1)
            Count.WithoutStamina += hours;
        while (spinTime > SlowSpin && Purse[EGoodsType.Ap] >= 1)
        {
            int spins = Purse[EGoodsType.Ap] switch { > 400 => 10, > 120 => 5, _ => 1 };
            spinTime -= spins == 1 ? SlowSpin : FastSpin;
            for (int i = 0; i < spins; i++)
                Spin();
        }
        spinTime = Math.Min(spinTime, SlowSpin);
    }

    void Spin()
    {
        var pool = tables.CasinoPoolConfigPair["300001"];
        Purse.Pay(EGoodsType.Ap, pool.Consumvalue);
        Count.Spins++;
        string id = tables.guideConfigs.TryGetValue(Count.Spins, out var lesson)
            ? lesson.Result
            : MathUtils.GetRandomByWeight(pool.ContentId, pool.Weight);
        var award = tables.CasinoAwardConfigPair[id];
        Grant(award.AwardType, 0, award.Value, CoinFactor * (1 + CoinBuff));
        if (!new SlotPrize(award, award.AwardType, 0, BigNum.Zero).IsRare || ++legendPoints < ProfitManager.PointMax)
            return;
        legendPoints = 0;
        PlayLegend();
    }

    /// <summary>The first spin is free. Keen players keep their diamonds for keys.</summary>
    void PlayLegend()
    {
        var pool = tables.LegendPoolConfigPair["300002"];
        double left = ProfitManager.CasinoVipTimmer;
        do
        {
            var award = tables.CasinoAwardConfigPair[MathUtils.GetRandomByWeight(pool.ContentId, pool.Weight)];
            Grant(award.AwardType, 0, award.Value, CoinFactor);
            spinTime -= SlowSpin;
            left -= SlowSpin;
        }
        while (left > 0 && !habits.IsKeen && Purse.Pay(EGoodsType.Diamond, pool.Consumvalue));
    }

    /// <summary>A buff for a sponsor's break, which doesn't run all the time.</summary>
    double CoinBuff => !habits.TakesBreaks || !IsOpen(Place.Boosts) ? 0 : habits.IsKeen ? 0.3 : 0.15;

    void Grant(EGoodsType[] kinds, int[] items, int[] numbers, double coinFactor = 1)
    {
        for (int i = 0; i < kinds.Length; i++)
            Grant(kinds[i], items[i], numbers[i], coinFactor);
    }

    void Grant(EGoodsType kind, int item, double number, double coinFactor = 1)
    {
        switch (kind)
        {
            case EGoodsType.Role:
                Album.Meet(item);
                break;
            case EGoodsType.RoleFragment:
                Album.AddFragments(item, (int)number);
                break;
            case EGoodsType.Box:
                for (int i = 0; i < number; i++)
                    Open((Typeofdraw)tables.ItemPair[item].Type);
                break;
            case EGoodsType.Coin or EGoodsType.Coin2 or EGoodsType.Coin3:
                Purse.Add(kind, number * coinFactor);
                break;
            default:
                Purse.Add(kind, number);
                break;
        }
    }

    /// <summary>A box, a gift or a recruitment.</summary>
    void Open(Typeofdraw kind)
    {
        var box = tables.TreasureBoxs[kind];
        double coinFactor = kind == Typeofdraw.Goldgiftpack ? Income.coin_value : CoinFactor;
        for (int i = 1; i <= box.Num; i++)
        {
            int count = draws[kind] = draws.GetValueOrDefault(kind) + 1;
            bool isBonus = box.CaseIdAdd > 0 && i == box.Num;
            var pool = tables.EquipContentPair[isBonus ? box.CaseIdAdd : box.PoolOfDraw(count) ?? box.CaseId[0]];
            int one = MathUtils.GetRandomByWeight(pool.Weight);
            Grant(pool.EGoodsType[one], pool.Content[one], pool.Number[one], coinFactor);
        }
        boxPoints += box.Points;
    }

    void Recruit()
    {
        if (Stage < UnlockedAt("6"))
            return;
        while (draws.GetValueOrDefault(Typeofdraw.Singledraw) < PromisedDraws && Purse.Pay(EGoodsType.Key, 1))
            Open(Typeofdraw.Singledraw);
        int keys = tables.TreasureBoxs[Typeofdraw.tenDraws].Num;
        while (Purse.Pay(EGoodsType.Key, keys))
            Open(Typeofdraw.tenDraws);
        double price = keys * tables.AllGoodsConfigPair["shop_key_1"].CostValue;
        while (Purse.Pay(EGoodsType.Diamond, price / KeysShareOfDiamonds))
            Open(Typeofdraw.tenDraws);
    }

    /// <summary>What has gathered since the last time, up to the limit.</summary>
    void TakeIncome()
    {
        double hours = Math.Min(Clock - lastIncome, habits.Pays ? LongestIncome + HoursOfCards : LongestIncome);
        lastIncome = Clock;
        if (hours < ShortestIncome || Stage < FirstSpins)
            return;
        double bonus = habits.Pays ? 1.4 : 1;
        // One collection of three is doubled for a sponsor's break.
        if (habits.TakesBreaks)
            bonus *= 4 / 3.0;
        double coins = hours / Second * Income.coin_value * bonus;
        Count.IdleCoins += coins;
        Purse.Add(EGoodsType.Coin, coins);
        Purse.Add(EGoodsType.Dust, hours / Second * Income.dust_value);
        Purse.Add(EGoodsType.Stone, hours / Second * Income.stone_value);
    }

    const double LongestIncome = 6;
    const double HoursOfCards = 4;
    const double ShortestIncome = 5 * Minute;

    int UnlockedAt(string function) => int.Parse(tables.SpecialConfigPair[function].UnlockID);
}
