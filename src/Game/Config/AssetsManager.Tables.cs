namespace Marrowfel;

// The tables of the game, and how each is kept.
partial class AssetsManager
{
    public OrderedDictionary<int, MonsterStrength> MonsterStrengthPair_B { get; private set; } = [];
    public List<TowerDungeon> TowerDungeonConfigs_A { get; private set; } = [];
    public List<EquipDungeon> EquipDungeonConfigs_Default { get; private set; } = [];
    public OrderedDictionary<int, MonsterStrength> MonsterStrengthPair_A { get; private set; } = [];
    public List<StoneDungeon> StoneDungeonConfigs_A { get; private set; } = [];
    public List<DiamondDungeon> DiamondDungeonConfigs { get; private set; } = [];
    public List<GoldDungeon> GoldDungeonConfigs { get; private set; } = [];
    public OrderedDictionary<EDungeonType, DungeonInformation> DungeonInformationWithType { get; private set; } = [];
    public List<IncomeConfig> IncomeConfigs_A { get; private set; } = [];
    public OrderedDictionary<string, FunctionConfig> SpecialConfigPair { get; private set; } = [];
    public OrderedDictionary<int, EquipDungeonlevel> EquipDungeonlevels { get; private set; } = [];
    public OrderedDictionary<string, EquipDungeon_buff> EquipDungeon_buffs { get; private set; } = [];
    public List<BadgeConfig> BadgeConfigs { get; private set; } = [];
    public List<ProfitAdConfig> ProfitAdConfigs_A { get; private set; } = [];
    public OrderedDictionary<Typeofdraw, TreasureBox> TreasureBoxs_A { get; private set; } = [];
    public OrderedDictionary<int, FortData> FortDatas { get; private set; } = [];
    public List<FortLevel> fortLenels { get; private set; } = [];
    public List<BatteryType> BatteryTypeList { get; private set; } = [];
    public OrderedDictionary<int, BatteryType> BatteryTypes { get; private set; } = [];
    public List<AdLevel> AdLevels { get; private set; } = [];
    public List<AdBuff> AdBuffs { get; private set; } = [];
    public OrderedDictionary<int, RoleStart> RoleStarts { get; private set; } = [];
    public OrderedDictionary<EEquipQuality, Suit> SuitPair { get; private set; } = [];
    public OrderedDictionary<int, Item> ItemPair { get; private set; } = [];
    public OrderedDictionary<int, VIP> VipPair { get; private set; } = [];
    public List<Diamond> diamonds { get; private set; } = [];
    public List<FirstBuy> firstBuys { get; private set; } = [];
    public OrderedDictionary<int, Alchemy> AlchemyPair { get; private set; } = [];
    public OrderedDictionary<int, List<TreasurePoint>> TreasurePointPaitForType { get; private set; } = [];
    public OrderedDictionary<CycleBuyType, List<CycleBuy>> CycleBuyPair { get; private set; } = [];
    public OrderedDictionary<string, CycleBuy> CycleBuyForGoodIDPair { get; private set; } = [];
    public List<Market> markets { get; private set; } = [];
    public OrderedDictionary<string, List<RoleBreak>> RoleBreaks { get; private set; } = [];
    public List<WeeklyConfig> WeeklyConfigs { get; private set; } = [];
    public OrderedDictionary<string, ConstantConfig> ConstantConfigPair { get; private set; } = [];
    public OrderedDictionary<string, ApointConfig> ApointConfigs { get; private set; } = [];
    public OrderedDictionary<int, PromotionConfig> PromotionConfigPair { get; private set; } = [];
    public OrderedDictionary<string, PromotionConfig> PromotionWithGoodsIdPair { get; private set; } = [];
    public OrderedDictionary<string, RoleContent> RoleContentPair { get; private set; } = [];
    public List<SignInConfig> SignInConfigs { get; private set; } = [];
    public List<FlyItem> FlyItems { get; private set; } = [];
    public List<MonsterPoint> MonsterPoints { get; private set; } = [];
    public OrderedDictionary<int, List<NodeConfig>> NodeConfigPair { get; private set; } = [];
    public List<PrizeWheelConfig> PrizeWheelConfigs { get; private set; } = [];
    public OrderedDictionary<int, PrizeWheelConfig> PrizeWheelConfigPair { get; private set; } = [];
    public List<LevelTDropConfig> LevelTDropConfigs { get; private set; } = [];
    public OrderedDictionary<int, EquipContentConfig> EquipContentPair_A { get; private set; } = [];
    public OrderedDictionary<string, EquipDataConfig> EquipConfigPair_A { get; private set; } = [];
    public OrderedDictionary<string, MonsterDropPool> MonsterDropPoolPair { get; private set; } = [];
    public OrderedDictionary<int, LevelScene> LevelScenePair { get; private set; } = [];
    public List<CodexReward> CodexRewardList { get; private set; } = [];
    public OrderedDictionary<int, CodexReward> CodexRewardPair { get; private set; } = [];
    public List<UpgradeConfig> UpgradeConfigs_A { get; private set; } = [];
    public List<RoleData> RoleDatas { get; private set; } = [];
    public OrderedDictionary<string, RoleData> RoleDataPair { get; private set; } = [];
    public OrderedDictionary<string, PetData> PetDataPair { get; private set; } = [];
    public List<LevelConfig> LevelConfigs_A { get; private set; } = [];
    public OrderedDictionary<string, GoodsConfig> AllGoodsConfigPair_A { get; private set; } = [];
    public List<LevelCoinDropConfig> LevelCoinDrops_A { get; private set; } = [];
    public OrderedDictionary<string, LegendPoolConfig> LegendPoolConfigPair_A { get; private set; } = [];
    public OrderedDictionary<string, CasinoPoolConfig> CasinoPoolConfigPair_Default { get; private set; } = [];
    public OrderedDictionary<string, StoneDungConfig> StoneDungConfigPair { get; private set; } = [];
    public OrderedDictionary<string, DiamondDungConfig> DiamondDungConfigPair { get; private set; } = [];
    public OrderedDictionary<string, CasinoAwardConfig> CasinoAwardConfigPair_A { get; private set; } = [];
    public OrderedDictionary<string, GuidanceConfig> GuidanceConfigList { get; private set; } = [];
    public OrderedDictionary<int, GuideConfig> guideConfigs_A { get; private set; } = [];
    public OrderedDictionary<int, GuideEquipConfig> guideEquipConfigs_A { get; private set; } = [];
    public List<MaintaskConfig> MaintaskConfigs { get; private set; } = [];
    public OrderedDictionary<string, MaintaskConfig> MaintaskConfigPair { get; private set; } = [];
    public OrderedDictionary<string, MonsterAttribute> MonsterAttributePair { get; private set; } = [];
    public OrderedDictionary<EMonsterType, List<MonsterAttribute>> MonsterAttrWithType { get; private set; } = [];
    public OrderedDictionary<EEquipType, List<EquipLevelData>> EquipStrengthenForID_A { get; private set; } = [];
    public OrderedDictionary<EEquipType, List<AppearanceForType>> AppearanceForTypePair { get; private set; } = [];
    public OrderedDictionary<string, SkintimeConfig> skintimeConfigs { get; private set; } = [];
    public List<TaskConfig> taskConfigs { get; private set; } = [];
    public List<Activevalue> activevalues { get; private set; } = [];

    void QueueTables()
    {
        Table<MonsterStrength>("MonsterStrength4_B.json", rows =>
            Rows.AddAll(MonsterStrengthPair_B, rows, row => row.ID));
        Table<TowerDungeon>("TowerDungeon.json", rows => TowerDungeonConfigs_A = rows);
        Table<EquipDungeon>("EquipDungeon.json", rows => EquipDungeonConfigs_Default = rows);
        Table<MonsterStrength>("MonsterStrength4.json", rows =>
            Rows.AddAll(MonsterStrengthPair_A, rows, row => row.ID));
        Table<StoneDungeon>("StoneDungeon.json", rows => StoneDungeonConfigs_A = rows);
        Table<DiamondDungeon>("DiamondDungeon.json", rows => DiamondDungeonConfigs = rows);
        Table<GoldDungeon>("DungeonConfig.json", rows => GoldDungeonConfigs = rows);
        Table<DungeonInformation>("DungeonInformation.json", rows =>
            DungeonInformationWithType = Rows.Map(rows, row => row.Dungeon_type));
        Table<IncomeConfig>("IncomeConfig.json", rows => IncomeConfigs_A = rows);
        Table<FunctionConfig>("FunctionConfig.json", rows => SpecialConfigPair = Rows.Map(rows, row => row.Function));
        Table<EquipDungeonlevel>("EquipDungeonlevel.json", rows =>
            EquipDungeonlevels = Rows.Map(rows, row => row.level));
        Table<MonsterStrength>("MonsterStrength2_B.json", rows =>
            Rows.AddAll(MonsterStrengthPair_B, rows, row => row.ID));
        Table<EquipDungeon_buff>("EquipDungeon_buff.json", rows => EquipDungeon_buffs = Rows.Map(rows, row => row.ID));
        Table<BadgeConfig>("BadgeConfig.json", rows => BadgeConfigs = rows);
        Table<ProfitAdConfig>("ProfitAdConfig.json", rows => ProfitAdConfigs_A = rows);
        Table<TreasureBox>("TreasureBox.json", rows => TreasureBoxs_A = Rows.Map(rows, row => row.type));
        Table<MonsterStrength>("MonsterStrength3_B.json", rows =>
            Rows.AddAll(MonsterStrengthPair_B, rows, row => row.ID));
        Table<FortData>("FortType.json", rows => FortDatas = Rows.Map(rows, row => row.ID));
        Table<FortLevel>("Fort.json", rows => fortLenels = rows);
        Table<BatteryType>("BatteryType.json", rows =>
        {
            BatteryTypeList = rows;
            BatteryTypes = Rows.Map(rows, row => row.ID);
        });
        Table<AdLevel>("AdLevel.json", rows => AdLevels = rows);
        Table<AdBuff>("AdBuff.json", rows => AdBuffs = rows);
        Table<RoleStart>("RoleStart.json", rows => RoleStarts = Rows.Map(rows, row => row.ID));
        Table<MonsterStrength>("MonsterStrength1_B.json", rows =>
            Rows.AddAll(MonsterStrengthPair_B, rows, row => row.ID));
        Table<Suit>("Suit.json", rows => SuitPair = Rows.Map(rows, row => row.SuitId));
        Table<Item>("Item.json", rows => ItemPair = Rows.Map(rows, row => row.ItemId));
        Table<VIP>("Vip.json", rows => VipPair = Rows.Map(rows, row => row.VipLevel));
        Table<Diamond>("Diamond.json", rows => diamonds = rows);
        Table<FirstBuy>("FirstBuy.json", rows => firstBuys = rows);
        Table<Alchemy>("Alchemy.json", rows => AlchemyPair = Rows.Map(rows, row => row.level));
        Table<MonsterStrength>("MonsterStrengt5_B.json", rows =>
            Rows.AddAll(MonsterStrengthPair_B, rows, row => row.ID));
        Table<TreasurePoint>("TreasurePoint.json", rows =>
            TreasurePointPaitForType = Rows.Group(rows, row => row.Type));
        Table<CycleBuy>("CycleBuy.json", rows =>
        {
            CycleBuyPair = Rows.Group(rows, row => row.Type);
            CycleBuyForGoodIDPair = Rows.Map(rows, row => row.goodsId);
        });
        Table<Market>("Market.json", rows => markets = rows);
        Table<RoleBreak>("RoleBreak.json", rows => RoleBreaks = Rows.Group(rows, row => row.ID));
        Table<MonsterStrength>("MonsterStrength2.json", rows =>
            Rows.AddAll(MonsterStrengthPair_A, rows, row => row.ID));
        Table<WeeklyConfig>("WeeklyConfig.json", rows => WeeklyConfigs = rows);
        Table<ConstantConfig>("ConstantConfig.json", rows => ConstantConfigPair = Rows.Map(rows, row => row.ID));
        Table<ApointConfig>("ApointConfig.json", rows => ApointConfigs = Rows.Map(rows, row => row.ContentId));
        Table<PromotionConfig>("PromotionConfig.json", rows =>
        {
            PromotionConfigPair = Rows.Map(rows, row => row.gift_id);
            PromotionWithGoodsIdPair = Rows.Map(rows, row => row.goodsId);
        });
        Table<RoleContent>("RoleContent.json", rows => RoleContentPair = Rows.Map(rows, row => row.ID));
        Table<SignInConfig>("SignInConfig.json", rows => SignInConfigs = rows);
        Table<MonsterStrength>("MonsterStrength1.json", rows =>
            Rows.AddAll(MonsterStrengthPair_A, rows, row => row.ID));
        Table<FlyItem>("FlyItem.json", rows => FlyItems = rows);
        Table<MonsterPoint>("MonsterPoint.json", rows => MonsterPoints = rows);
        Table<NodeConfig>("NodeConfig.json", rows => NodeConfigPair = Rows.Group(rows, row => row.Node));
        Table<PrizeWheelConfig>("PrizeWheelConfig.json", rows =>
        {
            PrizeWheelConfigs = rows;
            PrizeWheelConfigPair = Rows.Map(rows, row => row.roll_id);
        });
        Table<LevelTDropConfig>("LevelTDropConfig.json", rows => LevelTDropConfigs = rows);
        Table<EquipContentConfig>("EquipContent.json", SetBoxPools);
        Table<MonsterStrength>("MonsterStrengt5.json", rows => Rows.AddAll(MonsterStrengthPair_A, rows, row => row.ID));
        Table<EquipDataConfig>("NewEquipmentData.json", rows => EquipConfigPair_A = Rows.Map(rows, row => row.ID));
        Table<MonsterDropPool>("MonsterDropPool.json", rows => MonsterDropPoolPair = Rows.Map(rows, row => row.ID));
        Table<LevelScene>("Scene.json", rows => LevelScenePair = Rows.Map(rows, row => row.SceneId));
        Table<CodexReward>("CodexReward.json", rows =>
        {
            CodexRewardList = rows;
            CodexRewardPair = Rows.Map(rows, row => row.Id);
        });
        Table<UpgradeConfig>("UpgradeConfig.json", rows => UpgradeConfigs_A = rows);
        Table<MonsterAttribute>("MonsterAtribute.json", SetMonsters);
        Table<RoleData>("RoleData.json", rows =>
        {
            RoleDatas = rows;
            RoleDataPair = Rows.Map(rows, row => row.ID);
        });
        Table<PetData>("PetData.json", rows => PetDataPair = Rows.Map(rows, row => row.ID));
        Table<LevelConfig>("LevelConfig1.json", LevelConfigs_A.AddRange);
        Table<GoodsConfig>("GoodsConfig.json", rows => AllGoodsConfigPair_A = Rows.Map(rows, row => row.ID));
        Table<LevelCoinDropConfig>("LevelCoinDropConfig.json", rows => LevelCoinDrops_A = rows);
        Table<LegendPoolConfig>("LegendPoolConfig.json", rows =>
            LegendPoolConfigPair_A = Rows.Map(rows, row => row.ID));
        Table<CasinoPoolConfig>("CasinoPoolConfig.json", rows =>
            CasinoPoolConfigPair_Default = Rows.Map(rows, row => row.ID));
        Table<StoneDungConfig>("StoneDungConfig.json", rows => StoneDungConfigPair = Rows.Map(rows, row => row.ID));
        Table<DiamondDungConfig>("DiamondDungConfig.json", rows =>
            DiamondDungConfigPair = Rows.Map(rows, row => row.ID));
        Table<CasinoAwardConfig>("CasinoAwardConfig.json", rows =>
            CasinoAwardConfigPair_A = Rows.Map(rows, row => row.ID));
        Table<GuidanceConfig>("Guidance.json", rows =>
            GuidanceConfigList = Rows.Map(rows, row => row.ID));
        Table<GuideConfig>("Guide.json", rows => guideConfigs_A = Rows.Map(rows, row => row.ID));
        Table<LevelConfig>("LevelConfig2.json", LevelConfigs_A.AddRange);
        Table<GuideEquipConfig>("GuideEquip.json", rows => guideEquipConfigs_A = Rows.Map(rows, row => row.ID));
        Table<MaintaskConfig>("Maintask.json", rows =>
        {
            MaintaskConfigs = rows;
            MaintaskConfigPair = Rows.Map(rows, row => row.ID);
        });
        Table<MonsterStrength>("MonsterStrength3.json", rows =>
            Rows.AddAll(MonsterStrengthPair_A, rows, row => row.ID));
        Table<EquipLevelData>("EquipHead.json", AddUpgradeCurve);
        Table<EquipLevelData>("EquipWeapon.json", AddUpgradeCurve);
        Table<EquipLevelData>("EquipClothes.json", AddUpgradeCurve);
        Table<EquipAppearance>("EquipAppearance.json", rows => AppearanceForTypePair = Rows.Group(
            rows, row => row.type, row => new AppearanceForType(row)));
        Table<SkintimeConfig>("Skintime.json", rows => skintimeConfigs = Rows.Map(rows, row => row.ID));
        Table<TaskConfig>("TakeConfig.json", rows => taskConfigs = rows);
        Table<Activevalue>("TakestageConfig.json", rows => activevalues = rows);
    }

    /// <summary>A repeated pool keeps its first row.</summary>
    void SetBoxPools(List<EquipContentConfig> rows)
    {
        EquipContentPair_A = [];
        foreach (var row in rows)
            EquipContentPair_A.TryAdd(row.ID, row);
    }

    /// <summary>Each file holds one slot, named by its first row.</summary>
    void AddUpgradeCurve(List<EquipLevelData> rows)
    {
        if (rows.Count > 0)
            EquipStrengthenForID_A.TryAdd(rows[0].type, rows);
    }

    /// <summary>Monsters with a plain number for an id can be met at random, by their type.</summary>
    void SetMonsters(List<MonsterAttribute> rows)
    {
        MonsterAttributePair = Rows.Map(rows, row => row.ID);
        MonsterAttrWithType = new()
        {
            [EMonsterType.Normal] = [],
            [EMonsterType.Boss] = [],
            [EMonsterType.Box] = [],
        };
        foreach (var row in rows.Where(row => row.ID[0] != '0' && row.ID.All(char.IsAsciiDigit)))
            MonsterAttrWithType[row.Type].Add(row);
    }
}
