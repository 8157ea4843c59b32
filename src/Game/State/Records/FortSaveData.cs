namespace Marrowfel;

/// <summary>The turrets, their level and battery.</summary>
public sealed class FortSaveData
{
    /// <summary>Turret kinds unlocked (FortData ids), in order of unlocking.</summary>
    public List<int> fortIDs = [];

    /// <summary>Base level; its FortLevel row is the one at position fortForLevel - 1.</summary>
    public int fortForLevel = 1;

    /// <summary>Selected turret kind.</summary>
    public int fortID = -1;

    /// <summary>Battery kinds unlocked (BatteryType ids).</summary>
    public List<int> batteryIDs = [];

    /// <summary>
    /// Every breakthrough level of the base (the id of each FortLevel row whose DusCost &gt; 0) to whether it is
    /// done, in ascending order.
    /// </summary>
    public OrderedDictionary<int, bool> breakThroughs = [];

    /// <summary>Seconds left on the running battery as last saved.</summary>
    public int fortSecond = -1;

    /// <summary>Running battery kind, -1 for none.</summary>
    public int batteryID = -1;

    /// <summary>Breakthroughs done.</summary>
    public int Quality;

    /// <summary>The base's red mark.</summary>
    public bool upLevel;

    /// <summary>
    /// The first battery has been handed out: the main screen, once the level reaches the battery unlock level, gives
    /// one battery item, opens the battery screen and sets this.
    /// </summary>
    public bool InitOpen;

    /// <summary>A newly unlocked turret kind not yet looked at; the user screen shows a badge and clears it.</summary>
    public bool NewFort;

    /// <summary>The level cap after the breakthrough that is due now.</summary>
    public int NextLevel()
    {
        int[] open = [.. breakThroughs.Where(level => !level.Value).Select(level => level.Key).Take(2)];
        return open.Length == 2 ? open[1] : fortForLevel;
    }

    /// <summary>Counts one more breakthrough as done.</summary>
    public void AddQuality()
    {
        Quality++;
        foreach (int level in breakThroughs.Keys.Take(Quality).ToArray())
            breakThroughs[level] = true;
    }
}
