using Brast;

namespace Marrowfel;

/// <summary>How far the campaign is, and who fights.</summary>
public sealed class SceneSaveData
{
    /// <summary>Stage index reached (0-based, campaign-wide).</summary>
    public int LevelIndex;

    /// <summary>Current chapter number; 0 only in a fresh record sets 1).</summary>
    public int Chapter;

    /// <summary>Stage index inside the current chapter.</summary>
    public int ChapterIndex;

    /// <summary>Owned hero ids.</summary>
    public List<string> RoleUnlock = [];

    /// <summary>
    /// Hero ids marked as ready to unlock; an id leaves the list when unlocked; no operation adds to it, so it holds
    /// ids only when a stored record brings them.
    /// </summary>
    public List<string> CanRoleUnlock = [];

    /// <summary>Owned pet ids; no operation adds to it.</summary>
    public List<string> PetUnlock = [];

    /// <summary>Formation slots in slot order: hero id or "-1".</summary>
    public List<string> RoleExist = [];

    /// <summary>Per hero, HP fraction recorded at the end of each stage of the current chapter.</summary>
    public OrderedDictionary<string, float> RoleHp = [];

    /// <summary>Formation seat open flags.</summary>
    public bool[] LockMark = [true, true, true];

    /// <summary>
    /// Deployed pet id, "" for none; no operation writes it, so a pet is fielded only when a stored record names one.
    /// </summary>
    public string PetExist = "";

    /// <summary>The player lost on a normal level and the camp state is active.</summary>
    public bool reopen;

    /// <summary>Never written.</summary>
    public DateTimeEx? DailyDT;

    /// <summary>Rewards taken per flying-ad id.</summary>
    public OrderedDictionary<int, int> flyAdTime = [];
}
