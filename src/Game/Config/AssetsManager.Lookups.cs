using System.Globalization;
using Brast;
using Host;

namespace Marrowfel;

// What the rest of the game asks the catalogue.
partial class AssetsManager
{
    /// <summary>Half of the players may meet monsters of other strength.</summary>
    public OrderedDictionary<int, MonsterStrength> MonsterStrengthPair =>
        ThisScope.Need<OnlineParamManager>().ABAp == EABAp.A ? MonsterStrengthPair_A : MonsterStrengthPair_B;

    public List<LevelConfig> LevelConfigs => LevelConfigs_A;
    public OrderedDictionary<Typeofdraw, TreasureBox> TreasureBoxs => TreasureBoxs_A;
    public List<ProfitAdConfig> ProfitAdConfigs => ProfitAdConfigs_A;
    public OrderedDictionary<int, EquipContentConfig> EquipContentPair => EquipContentPair_A;
    public OrderedDictionary<string, GoodsConfig> AllGoodsConfigPair => AllGoodsConfigPair_A;
    public List<LevelCoinDropConfig> LevelCoinDrops => LevelCoinDrops_A;
    public OrderedDictionary<string, LegendPoolConfig> LegendPoolConfigPair => LegendPoolConfigPair_A;
    public OrderedDictionary<string, CasinoPoolConfig> CasinoPoolConfigPair => CasinoPoolConfigPair_Default;
    public OrderedDictionary<string, CasinoAwardConfig> CasinoAwardConfigPair => CasinoAwardConfigPair_A;
    public OrderedDictionary<EEquipType, List<EquipLevelData>> EquipStrengthenForID => EquipStrengthenForID_A;
    public List<UpgradeConfig> UpgradeConfigs => UpgradeConfigs_A;
    public OrderedDictionary<string, EquipDataConfig> EquipConfigPair => EquipConfigPair_A;
    public List<IncomeConfig> IncomeConfigs => IncomeConfigs_A;
    public List<StoneDungeon> StoneDungeonConfigs => StoneDungeonConfigs_A;
    public List<EquipDungeon> EquipDungeonConfigs => EquipDungeonConfigs_Default;
    public List<TowerDungeon> TowerDungeonConfigs => TowerDungeonConfigs_A;
    public OrderedDictionary<int, GuideConfig> guideConfigs => guideConfigs_A;
    public OrderedDictionary<int, GuideEquipConfig> guideEquipConfigs => guideEquipConfigs_A;

    /// <summary>The stage at which a lesson is due.</summary>
    public int StageOf(string lesson) => GuidanceConfigList[lesson].Condition[1];

    /// <summary>The stage at which a feature opens, counted from the first of the game.</summary>
    public int OpeningOf(Feature feature) =>
        int.Parse(SpecialConfigPair[$"{(int)feature}"].UnlockID, CultureInfo.InvariantCulture);

    public EnemyAtkModConfig GetEnemyAtkMod(string name) => AllEnemyAtkModPair[name];

    public EquipConfig GetEquipConfig(string name) => AllEquipConfigPair[name];

    public SoundClip? GetBgmByName(string name) => AllBgmPair.GetValueOrDefault(name);

    public SoundClip? GetAudioClipByName(string name) => AllAudioClipPair.GetValueOrDefault(name);

    public Template? GetUIViewPrefabByName(string name) => AllUIViewPrefabPair.GetValueOrDefault(name);

    public Template? GetOtherPrefabByName(string name) => AllSceneOtherPrefabPair.GetValueOrDefault(name);

    public Template? GetRolePrefabByName(string name) => AllRolePrefabPair.GetValueOrDefault(name);

    public Template? GetLevelBgPrefabByName(string name) => AllLevelBgPrefabPair.GetValueOrDefault(name);

    public Sprite? GetSlotSprite(string name) => SlotSpritePair.GetValueOrDefault(name);

    public Sprite? GetEquipSprite(string name) => EquipSpritePair.GetValueOrDefault(name);

    public Sprite? GetBossIconSprite(string name) => BossIconSpritePair.GetValueOrDefault(name);

    public Sprite GetRoleSprite(string id) => RoleSpritePair.GetValueOrDefault(id, AllStarPair[0]);

    /// <summary>The icon of an item; fragments show their hero.</summary>
    public Sprite GetItemSprite(int ID)
    {
        var item = ItemPair[ID];
        var sprites = item.Sort switch
        {
            ItemSort.Gift or ItemSort.Materials or ItemSort.Box => SlotSpritePair,
            ItemSort.Fragment => RoleSpritePair,
            _ => null,
        };
        return sprites?.GetValueOrDefault(item.Icon) ?? AllStarPair[0];
    }

    public Sprite GetItemQuality(EItemQuality eItemQuality) =>
        AllItemQualityPair.GetValueOrDefault(eItemQuality, AllStarPair[0]);

    public EquipDataConfig? GetEquipData(string id) => EquipConfigPair_A.GetValueOrDefault(id);

    /// <summary>The piece that a hero of a class shows in a slot at an equipment level.</summary>
    public string EquipID(EEquipType eEquip, ERoleType eRole, int level)
    {
        var pieces = AppearanceForTypePair[eEquip];
        var piece = pieces.FindLast(row => row.level <= level) ?? pieces[0];
        return piece.EquipAppearance[eRole];
    }

    public (int Atk, int Def, int Hp) GetEqForLevelData(int id, EEquipType type, int level) =>
        FindEquipLevel(type, level) is { } row ? (row.Atk, row.Def, row.Hp) : default;

    public int GetEqCostForLevel(int id, EEquipType type, int level) =>
        FindEquipLevel(type, level)?.strengthenCost ?? 0;

    /// <summary>The chapter of a stage, counted from 0 through the whole campaign.</summary>
    public int GetChapter(int lvIndex) => lvIndex < 0 ? 0 : FindStage(lvIndex).Chapter.chapter;

    /// <summary>The chapter and how far in it a stage lies, such as "3/10".</summary>
    public (int chapter, string Progress) GetChapterAndProcess(int lvIndex)
    {
        var (chapter, index) = FindStage(lvIndex);
        return (lvIndex < 0 ? 0 : chapter.chapter, NodeConfigPair[chapter.Node][index].Progress);
    }

    /// <summary>The same with the stage's number alone.</summary>
    public (int chapter, string) GetChapterAndProcessFoeIndex(int lvIndex)
    {
        var (chapter, progress) = GetChapterAndProcess(lvIndex);
        return (chapter, progress.Split('/')[0]);
    }

    /// <summary>The chapter of a stage, and its place there, from 0. Past the end it is the last one.</summary>
    public (LevelConfig Chapter, int Index) FindStage(int lvIndex)
    {
        int left = Math.Max(0, lvIndex);
        foreach (var chapter in LevelConfigs)
        {
            int stages = NodeConfigPair[chapter.Node].Count;
            if (left < stages)
                return (chapter, left);
            left -= stages;
        }
        return (LevelConfigs[^1], NodeConfigPair[LevelConfigs[^1].Node].Count - 1);
    }

    EquipLevelData? FindEquipLevel(EEquipType type, int level) =>
        EquipStrengthenForID_A.GetValueOrDefault(type)?.Find(row => row.Level == level);
}
