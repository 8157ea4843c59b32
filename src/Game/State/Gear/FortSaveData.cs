namespace Marrowfel;

/// <summary>The turrets, their level and battery.</summary>
public sealed class FortSaveData
{
    /// <summary>The turrets that the player owns.</summary>
    public List<int> fortIDs = [];

    /// <summary>The base level.</summary>
    public int fortForLevel = 1;

    /// <summary>The turret that stands beside the battlefield.</summary>
    public int fortID = -1;

    /// <summary>The kinds of batteries that the player can use.</summary>
    public List<int> batteryIDs = [];

    /// <summary>The levels at which the base must break through, in ascending order, and whether it has.</summary>
    public OrderedDictionary<int, bool> breakThroughs = [];

    /// <summary>The seconds that were left on the running battery when it was last saved, and its kind.</summary>
    public int fortSecond = -1;
    public int batteryID = -1;

    /// <summary>Breakthroughs done.</summary>
    public int Quality;

    /// <summary>The next level or breakthrough could be afforded.</summary>
    public bool upLevel;

    /// <summary>The player was given the first battery.</summary>
    public bool InitOpen;

    /// <summary>There is a turret that the player hasn't looked at.</summary>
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
