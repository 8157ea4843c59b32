using Brast;
using Marrowfel.UI;

namespace Marrowfel;

/// <summary>Remembers which lessons the player has had, and knows which one is running now.</summary>
public sealed class TutorialManager : AbstractSystem
{
    // The rows of the lessons.
    public const string BattleStartID = "700000";
    public const string ShowRoleID = "700001";
    public const string KeyID = "700002";
    public const string EquipLevelID = "700003";
    public const string FirstBuyID = "700004";
    public const string RecruitID = "700005";
    public const string CasinoUnlockID = "700006";
    public const string RoleLevelID = "700007";

    const string SavePath = "TutorialSaveDataPath2";

    readonly HashSet<ETutMode> running = [];
    StorageSystem storageSystem = null!;
    AssetsManager assetsManager = null!;
    TutorialExecutor tutorialExecutor = null!;

    public TutorialSaveData TutorialSaveData { get; private set; } = null!;

    /// <summary>The lesson that was opened last.</summary>
    public ETutMode CurrentTutMode { get; private set; }

    /// <summary>The row that the overlay goes through now, "" while it shows none. Only one can be open.</summary>
    public string OnID { get; private set; } = "";

    public bool BattleStartFlag => running.Contains(ETutMode.BattleStart);
    public bool FirstSlot => running.Contains(ETutMode.FirstSlot);
    public bool DungeonTower => running.Contains(ETutMode.DungeonTower);
    public bool RoleLevel => running.Contains(ETutMode.RoleLevel);
    public bool EquipLevel => running.Contains(ETutMode.EquipLevel);
    public bool FirstBuy => running.Contains(ETutMode.FirstBuy);
    public bool Recruit => running.Contains(ETutMode.Recruit);
    public bool CasinoUnlock => running.Contains(ETutMode.CasinoUnlock);

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        assetsManager = ThisScope.Need<AssetsManager>();
        tutorialExecutor = ThisScope.Need<TutorialExecutor>();
        var stored = storageSystem.ReadData<TutorialSaveData>(SavePath);
        TutorialSaveData = stored ?? new();
        // Whoever played before has seen the opening, also when the game ended in the middle of it.
        TutorialSaveData.BattleStartAni = stored != null;
    }

    public void SaveData() => storageSystem.CommitData(SavePath, TutorialSaveData);

    /// <summary>Begins a lesson; ignored while the overlay leads through another one.</summary>
    public void OpenTutorial(ETutMode tutMode)
    {
        if (OnID != "")
            return;
        CurrentTutMode = tutMode;
        OnID = tutMode switch
        {
            ETutMode.BattleStart => BattleStartID,
            ETutMode.FirstSlot => ShowRoleID,
            ETutMode.DungeonTower => KeyID,
            _ => "",
        };
        running.Add(tutMode);
    }

    public void CloseTutorial(ETutMode tutMode)
    {
        OnID = "";
        running.Remove(tutMode);
    }

    /// <summary>What the overlay says now.</summary>
    public GuidanceConfig? GetGuidanceConfig() => OnID == "" ? null : assetsManager.GuidanceConfigList[OnID];

    public void ShowTutorial(params object?[] args) => tutorialExecutor.Show(args);

    /// <summary>Leads the lesson on by one step.</summary>
    public void TutorialNext(params object?[] args) =>
        tutorialExecutor.Invoke(TutorialExecutor.MSG_Tutorial_nextStep, args);

    /// <summary>A lesson is running that others must not disturb.</summary>
    public bool OtherTutoring() => BattleStartFlag || DungeonTower || FirstSlot;

    /// <summary>All lessons of the first stages are over.</summary>
    public bool Unlockall() =>
        TutorialSaveData is
        {
            BattleStart: true,
            RoleLevel: true,
            KeyBox: true,
            EquipLevel: true,
            FirstBuy: true,
            Recruit: true,
            CasinoUnlock: true,
        };
}
