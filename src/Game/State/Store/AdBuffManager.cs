using Brast;
using Marrowfel.UI;

namespace Marrowfel;

/// <summary>
/// What sponsor breaks give beyond goods: three boosts that run out (1 coins, 2 attack, 3 health), and a level that
/// stays and strengthens every hero.
/// </summary>
public sealed class AdBuffManager : AbstractSystem, IUpdate
{
    const string SavePath = "AdBuffSaveDataPath";
    const int BoostCount = 3;

    /// <summary>Seconds between two saves while a boost runs.</summary>
    const int SaveTicks = 5;

    readonly BindableProperty<int>[] seconds = [new(0), new(0), new(0)];
    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    StoreManager storeManager = null!;
    RoleDataManager roleDataManager = null!;
    SceneExecutor sceneExecutor = null!;
    AdBuffExecutor adBuffExecutor = null!;
    AdBuffSaveData saveData = new();
    float tickTime;
    int ticks;

    /// <summary>Seconds left of each boost.</summary>
    public BindableProperty<int> buff1Second => seconds[0];
    public BindableProperty<int> buff2Second => seconds[1];
    public BindableProperty<int> buff3Second => seconds[2];

    /// <summary>What the running boosts add, as a share; 0 while they don't run.</summary>
    public float coinBuff { get; private set; }
    public float atkBuff { get; private set; }
    public float hpBuff { get; private set; }

    /// <summary>What the level adds to every hero, as a share.</summary>
    public float allAtkBuff { get; private set; }
    public float allHpBuff { get; private set; }

    public bool activeCoinBuff => coinBuff > 0;
    public bool activeAtkBuff => atkBuff > 0;
    public bool activeHpBuff => hpBuff > 0;

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        storeManager = ThisScope.Need<StoreManager>();
        roleDataManager = ThisScope.Need<RoleDataManager>();
        sceneExecutor = ThisScope.Need<SceneExecutor>();
        adBuffExecutor = ThisScope.Need<AdBuffExecutor>();
        saveData = storageSystem.ReadData<AdBuffSaveData>(SavePath) ?? new();
        for (int i = 0; i < BoostCount; i++)
        {
            int type = i + 1;
            seconds[i].SetValueWithoutEvent(saveData.Second(type));
            seconds[i].Register(left => SecondsChanged(type, left));
        }
    }

    public void Ready()
    {
        UpdateInfo();
        AllAdChange(storeManager.StoreSaveData.VideoCount);
    }

    public void SaveData() => storageSystem.CommitData(SavePath, saveData);

    public int SecondsLeft(int type) => seconds[type - 1].Value;

    /// <summary>Seconds until the next of the running boosts ends; 0 when none runs.</summary>
    public int SecondsToNextEnd
    {
        get
        {
            int next = 0;
            foreach (var left in seconds)
                if (left.Value > 0 && (next == 0 || left.Value < next))
                    next = left.Value;
            return next;
        }
    }

    /// <summary>No boost runs, and the next is free to take.</summary>
    public bool IsWaiting =>
        SecondsToNextEnd == 0 && (storeManager.HasIncentiveVideo || storeManager.StoreSaveData.RemoveAdvertising);

    /// <summary>Starts a boost after a sponsor break that was watched to the end.</summary>
    /// <returns>False when it runs already.</returns>
    public bool EarnBuff(int type, Action started)
    {
        if (SecondsLeft(type) > 0)
            return false;
        string place = type switch
        {
            1 => EventManager.VL_ad_CoinBuff,
            2 => EventManager.VL_ad_AtkBuff,
            _ => EventManager.VL_ad_HpBuff,
        };
        storeManager.ShowIncentiveVideo(isWatched =>
        {
            if (!isWatched)
                return;
            AddBuff(type);
            started();
        }, place, null);
        return true;
    }

    /// <summary>Starts a boost or lets it begin anew, for the time that the breaks before this one earned.</summary>
    public void AddBuff(int type)
    {
        int minutes = assetsManager.AdBuffs[AdLevel(type).level].Cd;
        saveData.Number(type)++;
        seconds[type - 1].Value = minutes * 60;
        SaveData();
        UpdateInfo();
    }

    /// <summary>The level of a boost, and how many breaks count towards the next.</summary>
    public (int level, int remainder) AdLevel(int type)
    {
        int level = 0;
        int left = saveData.Number(type);
        foreach (var row in assetsManager.AdBuffs)
            if (row.AdvertisingNum < left)
            {
                level++;
                left -= row.AdvertisingNum;
            }
        return (Math.Min(level, assetsManager.AdBuffs.Count - 1), left);
    }

    /// <summary>The level that stays, and all breaks ever watched: its rows count them from the first.</summary>
    public (int level, int remainder) AllAdLevel() => (AllAdLevel1(), storeManager.StoreSaveData.VideoCount);

    public int AllAdLevel1()
    {
        int level = assetsManager.AdLevels.Count(row => row.AdvertisingNum < storeManager.StoreSaveData.VideoCount);
        return Math.Min(level, assetsManager.AdLevels.Count - 1);
    }

    /// <summary>The number of breaks ever watched has changed.</summary>
    /// <param name="count">Isn't needed: the store's record has it.</param>
    public void AllAdChange(int count)
    {
        var last = (allAtkBuff, allHpBuff);
        var row = assetsManager.AdLevels[AllAdLevel1()];
        (allAtkBuff, allHpBuff) = (row.Atk, row.Hp);
        adBuffExecutor.Invoke(AdBuffExecutor.MSG_Update, []);
        sceneExecutor.Invoke(SceneExecutor.MSG_OnBuffChange, []);
        if (last != (allAtkBuff, allHpBuff))
            roleDataManager.AttributeChange();
    }

    /// <summary>Takes over what the running boosts add now.</summary>
    public void UpdateInfo()
    {
        coinBuff = RunningRow(1)?.CoinBuff ?? 0;
        atkBuff = RunningRow(2)?.AtkBuff ?? 0;
        hpBuff = RunningRow(3)?.HpBuff ?? 0;
        sceneExecutor.Invoke(SceneExecutor.MSG_OnBuffChange, []);
    }

    void IUpdate.Update(float deltaTime)
    {
        tickTime += deltaTime;
        if (tickTime < 1)
            return;
        tickTime = 0;
        CountSecond();
    }

    void CountSecond()
    {
        ticks++;
        bool isOver = false;
        bool isRunning = false;
        foreach (var left in seconds)
        {
            if (left.Value <= 0)
                continue;
            left.Value--;
            isOver |= left.Value <= 0;
            isRunning |= left.Value > 0;
        }
        bool isDue = isRunning && ticks >= SaveTicks;
        if (isDue)
            ticks = 0;
        if (isDue || isOver)
            SaveData();
    }

    void SecondsChanged(int type, int left)
    {
        saveData.Second(type) = Math.Max(0, left);
        if (left <= 0)
            UpdateInfo();
    }

    AdBuff? RunningRow(int type) => saveData.Second(type) > 0 ? assetsManager.AdBuffs[AdLevel(type).level] : null;
}
