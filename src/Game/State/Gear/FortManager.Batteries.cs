using Brast;
using Marrowfel.UI;

namespace Marrowfel;

// Batteries: while one runs, the turrets fire by themselves and the battle is faster. It runs down only in battle.
partial class FortManager
{
    const int None = -1;

    /// <summary>Seconds between two saves of the time that is left.</summary>
    const int SaveInterval = 10;

    /// <summary>The running battery.</summary>
    BatteryType? batteryType;

    /// <summary>How much of the current second has passed.</summary>
    float secondTime;

    /// <summary>Seconds left on the running battery.</summary>
    public int OnFortSecond { get; private set; } = None;

    public bool Automatic => batteryType != null;

    /// <summary>
    /// Spends batteries of the bag. The same kind as the running one adds its time; another kind takes its place.
    /// </summary>
    /// <returns>False when the bag has too few, or the kind isn't open yet.</returns>
    public bool UserBattery(int ID, int number)
    {
        if (number < 1 || !fortSaveData.batteryIDs.Contains(ID)
            || !assetsManager.BatteryTypes.TryGetValue(ID, out var battery)
            || bagManager.GetBagItem(battery.ItemId).number < number)
            return false;
        int left = battery == batteryType ? OnFortSecond : 0;
        OnFortSecond = left + number * battery.Duration * Common.MinusPerSecond;
        bagManager.UpdateBagData(battery.ItemId, -number);
        fortSaveData.batteryID = ID;
        fortSaveData.fortSecond = OnFortSecond;
        SaveData();
        batteryType = battery;
        canFire = false;
        sceneManager.ChangeSceneSpeed(false, battery.Speed);
        sceneExecutor.Invoke(SceneExecutor.MSG_BatterySkel, []);
        string name = assetsManager.ItemPair[battery.ItemId].NameDes[0];
        eventManager.ReportUse(name, EventManager.VL_use_battery, number);
        return true;
    }

    /// <summary>The running battery, if the time that is left on it would be lost to another kind.</summary>
    public BatteryType? LostBy(int ID) => OnFortSecond > 0 && batteryType?.ID != ID ? batteryType : null;

    public void UnLockBattery(int ID)
    {
        if (fortSaveData.batteryIDs.Contains(ID))
            return;
        fortSaveData.batteryIDs.Add(ID);
        SaveData();
    }

    /// <summary>Keeps the time that is left.</summary>
    public void OnQuit()
    {
        if (!Automatic)
            return;
        fortSaveData.fortSecond = OnFortSecond;
        SaveData();
    }

    /// <summary>A battery goes on where the last session ended.</summary>
    void ResumeBattery()
    {
        if (fortSaveData.fortSecond <= 0
            || !assetsManager.BatteryTypes.TryGetValue(fortSaveData.batteryID, out var battery))
        {
            fortSaveData.batteryID = None;
            return;
        }
        batteryType = battery;
        OnFortSecond = fortSaveData.fortSecond;
        sceneManager.ChangeSceneSpeed(false, battery.Speed);
    }

    void CountDown(float deltaTime)
    {
        if (!Automatic || InDungeon || sceneManager.TimeScale.Value <= 0)
            return;
        secondTime += deltaTime;
        if (secondTime < 1)
            return;
        secondTime -= 1;
        OnFortSecond--;
        if (OnFortSecond <= 0)
        {
            StopBattery();
            return;
        }
        if (OnFortSecond % SaveInterval == 0)
            OnQuit();
        batteryExecutor.Invoke(BatteryExecutor.MSG_TimeChange, []);
    }

    void StopBattery()
    {
        batteryType = null;
        OnFortSecond = None;
        fortSaveData.batteryID = None;
        fortSaveData.fortSecond = 0;
        SaveData();
        sceneExecutor.Invoke(SceneExecutor.MSG_BatterySkel, []);
        batteryExecutor.Invoke(BatteryExecutor.MSG_BatteryOver, []);
        sceneManager.ChangeSceneSpeed(false, 1);
    }

    /// <summary>Shows them for the first time.</summary>
    /// <returns>False when the player knows them.</returns>
    public bool IntroduceBatteries()
    {
        if (!MeetBatteries())
            return false;
        batteryExecutor.Show();
        return true;
    }

    /// <summary>The first one is a present, also for whoever looks for them before they are introduced.</summary>
    /// <returns>False when the player knows them.</returns>
    public bool MeetBatteries()
    {
        if (fortSaveData.InitOpen)
            return false;
        fortSaveData.InitOpen = true;
        SaveData();
        bagManager.UpdateBagData((int)EDropItemType.OneBattery, 1);
        return true;
    }
}
