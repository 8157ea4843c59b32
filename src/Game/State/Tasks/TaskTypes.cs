namespace Marrowfel;

/// <summary>What tasks ask for, by the numbers that tables and records use.</summary>
public static class TaskTypes
{
    public const int LevelCleared = 1;
    public const int EnemyKilled = 2;

    /// <summary>Counts only when its level is cleared.</summary>
    public const int BossKilled = 3;

    public const int Spins = 4;
    public const int LegendWindow = 5;
    public const int GoldDungeon = 6;
    public const int DiamondDungeon = 7;
    public const int StoneDungeon = 8;
    public const int Tower = 9;
    public const int EquipDungeon = 10;

    /// <summary>Minutes on the main screen.</summary>
    public const int PlayTime = 11;

    public const int Login = 12;
    public const int Advertisement = 13;
    public const int DailyTaskClaimed = 14;
    public const int BoxesOpened = 15;
    public const int EquipLevels = 16;

    /// <summary>Comes with two values: the hero and its new level.</summary>
    public const int HeroLevel = 18;

    /// <summary>The value is where the player stands, not how far it went.</summary>
    public const int LevelReached = 20;
    public const int TowerFloorReached = 21;

    public const int DailyStore = 22;
    public const int CoinExchange = 23;
    public const int Recruitment = 24;
    public const int OfflineIncome = 25;

    /// <summary>Reports of this kind don't add up: the last one holds.</summary>
    internal static bool IsState(int type) => type is LevelReached or TowerFloorReached;
}
