using Host;
using Marrowfel.UI;

namespace Marrowfel;

// The rows of the floors, and the health that heroes take from one to the next.
partial class DungeonManager
{
    /// <summary>The heroes' health when they left the last floor of this run.</summary>
    public Dictionary<string, float> RoleHpCacheWithType { get; } = [];

    public GoldDungeon GoldDungeon => assetsManager.GoldDungeonConfigs[0];
    public DiamondDungeon DiamondDungeon => assetsManager.DiamondDungeonConfigs[Level.Value];
    public StoneDungeon StoneDungeon => assetsManager.StoneDungeonConfigs[Level.Value];
    public EquipDungeon EquipDungeon => assetsManager.EquipDungeonConfigs[Level.Value];
    public TowerDungeon TowerDungeon => assetsManager.TowerDungeonConfigs[Level.Value];

    /// <summary>The scene of the running floor.</summary>
    public string Scene => DungeonType.Value switch
    {
        EDungeonType.Gold => GoldDungeon.Scene,
        EDungeonType.Diamond => DiamondDungeon.Scene,
        EDungeonType.Stone => StoneDungeon.Scene,
        EDungeonType.Equip => EquipDungeon.Scene,
        _ => TowerDungeon.Scene,
    };

    /// <summary>The key of the running dungeon's name.</summary>
    public string Title => duplicatesManager.GetInfo((DuplicatesType)DungeonType.Value).name;

    /// <summary>The floor as the stage's row shows it; the gold dungeon has one only.</summary>
    public string Progress => DungeonType.Value == EDungeonType.Gold ? "" : $"{Level.Value + 1}/{LevelMax.Value}";

    /// <summary>What a floor of the running tower or abyss gives.</summary>
    public IEnumerable<RewardData> PrizesOf(int floor) => DungeonType.Value == EDungeonType.Equip
        ? sceneManager.GetDrop(assetsManager.EquipDungeonConfigs[floor])
            .Select(gift => new RewardData(EGoodsType.Box, gift, 1))
        : PrizesOf(assetsManager.TowerDungeonConfigs[floor]);

    public IEnumerable<RewardData> PrizesOf(TowerDungeon floor) =>
        floor.gift.Select((item, i) => RewardData.Of(floor.AwardType[i], item, AwardOf(floor, i)));

    public void SetRoleAndHp(string id, float hpValue, bool refresh)
    {
        if (refresh || !RoleHpCacheWithType.ContainsKey(id))
            RoleHpCacheWithType[id] = hpValue;
    }

    public float GetRoleHpCache(string id) => RoleHpCacheWithType.GetValueOrDefault(id);

    /// <summary>Whoever fell stays out for the rest of the run; in the tower everybody is well again.</summary>
    public bool HasFallen(string id) => ProlongedFlag && RoleHpCacheWithType.GetValueOrDefault(id, 1) <= 0;

    /// <summary>The part of its health with which a hero begins a floor; some of its wounds have healed.</summary>
    public float HealthShare(string id, float hpMax)
    {
        if (!ProlongedFlag)
            return 1;
        SetRoleAndHp(id, hpMax, refresh: false);
        float healed = TypeForValue(IntensifyType.Recover) + DungeonInfo!.role_hp / 100;
        return MathF.Min(1, GetRoleHpCache(id) / hpMax + healed);
    }

    int FloorsOf(EDungeonType type) => type switch
    {
        EDungeonType.Gold => 1,
        EDungeonType.Diamond => assetsManager.DiamondDungeonConfigs.Count,
        EDungeonType.Stone => assetsManager.StoneDungeonConfigs.Count,
        EDungeonType.Equip => assetsManager.EquipDungeonConfigs.Count,
        EDungeonType.Tower => assetsManager.TowerDungeonConfigs.Count,
        _ => 0,
    };

    /// <summary>One of a range such as "2_4", whose ends belong to it.</summary>
    internal static int DrawBetween(string range)
    {
        int[] ends = [.. range.Split(Common.PoolSplit).Select(int.Parse)];
        return App.Current.Random.Next(ends[0], ends[1] + 1);
    }
}
