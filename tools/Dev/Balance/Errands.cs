using Marrowfel;
using static Dev.Balance.Growth;

namespace Dev.Balance;

/// <summary>The line of main tasks: a step every few stages, every other one just to go on.</summary>
static class Errands
{
    const int StagesOfStep = 8;
    const int Steps = Chapters * StagesPerChapter / StagesOfStep - 1;
    public const int FirstHero = 6600001;

    /// <summary>Kinds of tasks as the game counts them.</summary>
    const int Kills = 2;
    const int Spins = 4;
    const int Boxes = 15;
    const int EquipmentLevels = 16;
    const int HeroLevel = 18;
    const int Stage = 20;

    static readonly (int Kind, int Target)[] chores = [(Spins, 30), (Boxes, 2), (EquipmentLevels, 5), (Kills, 60)];

    /// <summary>Steps that ask for a level of the first hero. Later it may be on the bench.</summary>
    static readonly Dictionary<int, int> heroLevels = new() { [2] = 5, [8] = 10, [12] = 15 };

    /// <summary>The last step that pays several keys. They bring the third hero when the formation opens.</summary>
    const int LastRichStep = 12;

    public static IEnumerable<MaintaskConfig> Rows() => Enumerable.Range(1, Steps).Select(step =>
    {
        var (kind, targets) = Task(step);
        var reward = Reward(step);
        return new MaintaskConfig
        {
            ID = $"{step}",
            TaskDes = $"Mission_text_task{kind}",
            TaskType = kind,
            TaskTypeValue = [.. targets],
            Award = (int)reward.Item,
            ActAward = reward.Kind,
            ActAwardNum = reward.Number,
        };
    });

    static (int Kind, int[] Targets) Task(int step)
    {
        if (heroLevels.TryGetValue(step, out int level))
            return (HeroLevel, [FirstHero, level]);
        if (step % 2 == 1)
            return (Stage, [step * StagesOfStep]);
        var chore = chores[step / 2 % chores.Length];
        return (chore.Kind, [chore.Target]);
    }

    static Goods Reward(int step) => (step % 4) switch
    {
        1 => Goods.Stamina(60),
        2 => Goods.Coins(Round(320 * CoinFactor(step * StagesOfStep / StagesPerChapter + 1))),
        3 => Goods.Diamonds(20),
        _ => Goods.Keys(step <= LastRichStep ? 3 : 1),
    };
}
