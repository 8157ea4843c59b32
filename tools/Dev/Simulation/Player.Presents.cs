using Marrowfel;
using Utility;

namespace Dev.Simulation;

// What a day brings besides the fights: tasks, presents, the exchange, dungeons.
partial class Player
{
    const int Week = 7;
    const int DailyTask = 1;

    /// <summary>The last of the day's tasks is to play for so long.</summary>
    const double TimeForTasks = 10 * Minute;

    /// <summary>Constants with the weights of the four amounts of coins.</summary>
    static readonly string[] exchangeWeights = ["21", "22", "23", "24"];

    readonly HashSet<Action<int>> takenToday = [];
    double playedBefore;
    int today = -1;
    int errand;
    int albumReward;
    int boxReward;

    /// <summary>Each present once a day, as soon as it is open.</summary>
    void TakePresents()
    {
        int day = (int)(Clock / 24);
        if (day != today)
        {
            takenToday.Clear();
            playedBefore = Played;
        }
        today = day;
        if (IsOpen(Place.Welfare))
            Take(TakeWelfare, UnlockedAt("8"));
        if (Played - playedBefore >= TimeForTasks)
            Take(DoTasks, UnlockedAt("9"));
        Take(DrawForFree, UnlockedAt("6"));
        if (IsOpen(Place.Exchange))
            Take(Exchange, 2 * stages.PerChapter);
        Take(CollectAtOnce, stages.PerChapter);
        if (habits.TakesBreaks)
            Take(TakeBattery, UnlockedAt("1"));
        if (habits.Pays)
            Take(TakeWhatIsBought, 0);
        if (IsOpen(Place.Dungeons))
            TakeDungeons();
    }

    void TakeDungeons()
    {
        Take(DigForStones, UnlockedAt("4"));
        Take(DigForDiamonds, TowerOpens);
        Take(Climb, TowerOpens);
        Take(Rob, GoldDungeonOpens);
    }

    void Take(Action<int> present, int opensAt)
    {
        if (Stage >= opensAt && takenToday.Add(present))
            present(today);
    }

    void TakeBattery(int day) => Purse.Add(EGoodsType.battery, 1);

    void DrawForFree(int day)
    {
        for (int i = habits.TakesBreaks ? 2 : 1; i > 0; i--)
            Open(Typeofdraw.Singledraw);
    }

    /// <summary>Sign-in, and what the store gives away.</summary>
    void TakeWelfare(int day)
    {
        var first = tables.SignInConfigs.Where(row => row.type == 1).ToArray();
        var month = tables.SignInConfigs.Where(row => row.type != 1).ToArray();
        var present = day < first.Length ? first[day] : month[(day - first.Length) % month.Length];
        Grant(present.EGoodsType, present.Reward, present.Number);
        var card = tables.WeeklyConfigs.First(row => row.Type == PrivilegeType.Free);
        Grant(card.EGoodsType, card.Reward, card.Number);
        foreach (var pack in tables.CycleBuyPair.Values.SelectMany(packs => packs))
            if (tables.AllGoodsConfigPair[pack.goodsId].CostType == ECostType.free && day % DaysOf(pack.Type) == 0)
                Grant(pack.EGoodsType, pack.SaleGoods, pack.Number);
    }

    static int DaysOf(CycleBuyType period) => period switch
    {
        CycleBuyType.Day => 1,
        CycleBuyType.Week => Week,
        _ => 30,
    };

    /// <summary>Tasks ask for less than anybody does in half an hour, or in seven of them.</summary>
    void DoTasks(int day)
    {
        bool endsWeek = day % Week == Week - 1;
        foreach (var task in tables.taskConfigs.Where(task => task.TaskClass == DailyTask || endsWeek))
            Grant(task.ActAward, task.Award, task.ActAwardNum);
        foreach (var chest in tables.activevalues.Where(chest => chest.TaskClass == DailyTask || endsWeek))
            Grant(chest.AwardType, chest.Award, chest.ActAwardNum);
    }

    /// <summary>Once for free, and for a few sponsor's breaks.</summary>
    void Exchange(int day)
    {
        var row = tables.AlchemyPair.Values.First(row => row.level >= Chapter);
        int[] coins = [row.coin1, row.coin2, row.coin3, row.coin4];
        int[] weights = [.. exchangeWeights.Select(id => (int)tables.ConstantConfigPair[id].value)];
        int times = !habits.TakesBreaks ? 1 : habits.IsKeen ? 3 : 2;
        for (int i = 0; i < times; i++)
            Purse.Add(EGoodsType.Coin, MathUtils.GetRandomByWeight(coins, weights));
    }

    /// <summary>The starter pack, and then about what the cards bring.</summary>
    void TakeWhatIsBought(int day)
    {
        Purse.Add(EGoodsType.Diamond, day == 0 ? 600 : 150);
        Purse.Add(EGoodsType.Key, 1);
        Purse.Add(EGoodsType.battery, 2);
        Purse.Add(EGoodsType.Ap, 60);
    }

    /// <summary>Six hours of idle income for a few diamonds, once a day.</summary>
    void CollectAtOnce(int day)
    {
        if (!Purse.Pay(EGoodsType.Diamond, 20))
            return;
        Purse.Add(EGoodsType.Coin, LongestIncome / Second * Income.coin_value);
        Purse.Add(EGoodsType.Dust, LongestIncome / Second * Income.dust_value);
    }

    /// <summary>The line of main tasks, and rewards for boxes and for the album.</summary>
    void TakeErrands()
    {
        while (errand < tables.MaintaskConfigs.Count && IsDone(errand))
        {
            var task = tables.MaintaskConfigs[errand++];
            Grant(task.ActAward, task.Award, task.ActAwardNum);
        }
        while (IsOpen(Place.Album) && albumReward < tables.CodexRewardList.Count
            && Album.Points >= tables.CodexRewardList[albumReward].Points)
        {
            var reward = tables.CodexRewardList[albumReward++];
            Grant(reward.EGoodsType, reward.Reward, reward.Number);
        }
        var rewards = tables.TreasurePointPaitForType[1];
        while (boxPoints >= rewards[boxReward].Point)
        {
            var reward = rewards[boxReward];
            boxPoints -= reward.Point;
            Grant(reward.EGoodsType, reward.Rewards, reward.Number);
            boxReward = boxReward + 1 < rewards.Count ? boxReward + 1 : rewards.FindIndex(row => row.IsLoop == 1);
        }
    }

    /// <summary>Every other step is a stage to reach; what is asked in between is done on the way.</summary>
    bool IsDone(int step)
    {
        const int ReachStage = 20;
        int next = tables.MaintaskConfigs.FindIndex(step, task => task.TaskType == ReachStage);
        return next < 0 || tables.MaintaskConfigs[next].TaskTypeValue[0] <= Stage;
    }
}
