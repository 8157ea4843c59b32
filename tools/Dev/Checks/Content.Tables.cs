using Marrowfel;

namespace Dev.Checks;

// Tables that several rules read, and what they all ask of them.
partial class Content
{
    // What the waves call the kinds of monsters; all higher ones are special.
    public const int NormalMonster = 1;
    public const int BossMonster = 2;

    public Table<Item> Items => Table<Item>("Item.json");
    public Table<GoodsConfig> Goods => Table<GoodsConfig>("GoodsConfig.json");
    public Table<TreasureBox> Boxes => Table<TreasureBox>("TreasureBox.json");
    public Table<EquipContentConfig> Pools => Table<EquipContentConfig>("EquipContent.json");
    public Table<CasinoAwardConfig> Awards => Table<CasinoAwardConfig>("CasinoAwardConfig.json");
    public Table<ConstantConfig> Constants => Table<ConstantConfig>("ConstantConfig.json");

    public Table<RoleData> Heroes => Table<RoleData>("RoleData.json");
    public Table<UpgradeConfig> HeroLevels => Table<UpgradeConfig>("UpgradeConfig.json");
    public Table<FortData> Turrets => Table<FortData>("FortType.json");

    public Table<MonsterAttribute> Monsters => Table<MonsterAttribute>("MonsterAtribute.json");
    public Table<MonsterDropPool> Drops => Table<MonsterDropPool>("MonsterDropPool.json");
    public Table<MonsterPoint> Layouts => Table<MonsterPoint>("MonsterPoint.json");
    public Table<NodeConfig> Waves => Table<NodeConfig>("NodeConfig.json");
    public Table<LevelScene> Scenes => Table<LevelScene>("Scene.json");
    public Table<LevelConfig> EarlyChapters => Table<LevelConfig>("LevelConfig1.json");
    public Table<LevelConfig> LateChapters => Table<LevelConfig>("LevelConfig2.json");

    /// <summary>Five files that the game reads as one table; players in a trial group read others.</summary>
    public IEnumerable<Table<MonsterStrength>> Strengths(string group = "") =>
        new[] { "MonsterStrength1", "MonsterStrength2", "MonsterStrength3", "MonsterStrength4", "MonsterStrengt5" }
            .Select(name => Table<MonsterStrength>($"{name}{group}.json"));

    public int Chapters => EarlyChapters.Rows.Count + LateChapters.Rows.Count;

    /// <summary>Of the whole campaign.</summary>
    public int Stages
    {
        get
        {
            var lengths = Waves.Rows.CountBy(row => row.Node).ToDictionary();
            return EarlyChapters.Rows.Concat(LateChapters.Rows).Sum(row => lengths.GetValueOrDefault(row.Node));
        }
    }

    public float Constant(string id) => Constants.Rows.FirstOrDefault(row => row.ID == id)?.value ?? 0;
}
