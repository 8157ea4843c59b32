namespace Marrowfel;

/// <summary>Which lessons the player has had, and which things were shown once.</summary>
public sealed class TutorialSaveData
{
    /// <summary>Of a player who has had all lessons.</summary>
    public static TutorialSaveData Finished => new()
    {
        BattleStart = true,
        RoleLevel = true,
        KeyBox = true,
        EquipLevel = true,
        FirstBuy = true,
        Recruit = true,
        CasinoUnlock = true,
        RoleShow = true,
        DungeonTower = true,
        IsTowerSure = true,
    };

    /// <summary>The opening of the very first battle has been shown.</summary>
    public bool BattleStartAni;

    // Lessons that are over.
    public bool BattleStart;
    public bool RoleLevel;
    public bool KeyBox;
    public bool EquipLevel;
    public bool FirstBuy;
    public bool Recruit;
    public bool CasinoUnlock;
    public bool RoleShow;
    public bool DungeonTower;

    /// <summary>Records without this mark may count the tower's lesson as had though it never came.</summary>
    public bool IsTowerSure;

    /// <summary>Shots that the player has fired by hand, until the guide need not speak of them any more.</summary>
    public int Shots;

    /// <summary>The hero on loan: 0 while it is still to come, then one of the two.</summary>
    public int OnFirstBuy;
    public const int OnLoan = 1;
    public const int LoanIsOver = 2;

    /// <summary>The formation has something new to look at.</summary>
    public bool ArrangeRedMarkFlag;

    // Things that came uncalled once.
    public bool Starter;
    public bool PopRate;
    public bool Question;
    public bool RoundWorld;

    // Kept in the record; nothing reads them.
    public bool CasinoHand5;
    public bool CasinoHand6;
    public bool CasinoHand7;
}
