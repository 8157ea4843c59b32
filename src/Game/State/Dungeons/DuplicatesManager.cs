using Brast;
using Host;
using Utility;

namespace Marrowfel;

/// <summary>
/// Keeps how often each dungeon was entered today, how the next entry is paid and what the last run brought. The runs
/// themselves are the dungeon manager's.
/// </summary>
public sealed partial class DuplicatesManager : AbstractSystem
{
    const string SavePath = "DuplicatesSaveDataPath";

    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    TaskManager taskManager = null!;
    DungeonManager dungeonManager = null!;

    public DuplicatesSaveData DuplicatesSaveData { get; private set; } = null!;

    /// <summary>The cards in the order in which they are shown.</summary>
    public OrderedDictionary<DuplicatesType, DuplicatesTypeInfo> DuplicatesTypeInfo { get; } = [];

    public int TowerTier => DuplicatesSaveData.TowerTier;

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        taskManager = ThisScope.Need<TaskManager>();
        dungeonManager = ThisScope.Need<DungeonManager>();
        DuplicatesSaveData = storageSystem.ReadData<DuplicatesSaveData>(SavePath) ?? new();
        ThisScope.Need<DayWatch>().Look += CheckDaily;
    }

    public void Ready()
    {
        var record = DuplicatesSaveData;
        record.TowerTier = record.TowerTier.Within(0, assetsManager.TowerDungeonConfigs.Count, "the tower floor");
        record.DiamondTier =
            record.DiamondTier.Within(0, assetsManager.DiamondDungeonConfigs.Count, "the diamond dungeon's floor");
        AddCards();
        CheckDaily();
    }

    public void SaveData() => storageSystem.CommitData(SavePath, DuplicatesSaveData);

    public DuplicatesTypeInfo GetInfo(DuplicatesType type) => DuplicatesTypeInfo[type];

    /// <summary>
    /// Renews the entries when a day has passed, also while the game runs. A run over midnight belongs to the day on
    /// which it began.
    /// </summary>
    public void CheckDaily()
    {
        var now = App.Current.Clock.Now;
        if (dungeonManager.DungeonFlag || !DayStamp.IsOver(DuplicatesSaveData.DailyDT, now))
            return;
        DuplicatesSaveData.DailyDT = now.Date;
        foreach (var card in DuplicatesTypeInfo.Values)
        {
            (card.count, card.isSweep, card.SaveDataType) = (0, false, EnterType.initial);
            Keep(card);
        }
        SaveData();
    }

    /// <summary>A run has ended, or was swept.</summary>
    public void DuplicatesChange(DuplicatesType type, bool isSweep)
    {
        var card = GetInfo(type);
        card.count++;
        card.isSweep |= isSweep;
        Keep(card);
        SaveData();
    }

    /// <summary>Decides how the next entry is paid.</summary>
    /// <param name="accomplish">A run has begun: until it ends, the dungeon can be entered again for free.</param>
    public void SetEnterType(DuplicatesType type, bool accomplish)
    {
        var card = GetInfo(type);
        card.SaveDataType = accomplish ? EnterType.Free : card.Listed;
        Keep(card);
        SaveData();
    }

    // What the last run brought: a sweep pays it again.

    public void SetGoldNumber(BigNum number)
    {
        DuplicatesSaveData.GoldNumber = GetInfo(DuplicatesType.Gold).goldNumber = number;
        SaveData();
    }

    public void SetDiamondNumber(int number)
    {
        DuplicatesSaveData.DiamondNumber = GetInfo(DuplicatesType.Diamond).number = number;
        SaveData();
    }

    public void SetDiamondTier(int tier)
    {
        DuplicatesSaveData.DiamondTier = GetInfo(DuplicatesType.Diamond).Tier = tier;
        SaveData();
    }

    public void SetIntensifyNumber(int number)
    {
        DuplicatesSaveData.IntensifyNumber = GetInfo(DuplicatesType.Intensify).number = number;
        SaveData();
    }

    /// <summary>The tower floor reached.</summary>
    public void SetTowerTier(int TowerTier)
    {
        DuplicatesSaveData.TowerTier = TowerTier;
        SaveData();
        taskManager.SetTaskValve(TaskTypes.TowerFloorReached, TowerTier);
    }
}
