using Brast;

namespace Marrowfel;

/// <summary>Leads the team through waves, stages and chapters.</summary>
public sealed class SceneManager : AbstractSystem, ITick
{
    public const string SavePath = "SceneSaveDataPath2";

    /// <summary>Stands for the hero of an empty seat.</summary>
    public const string NullRoleID = "-1";

    /// <summary>Heroes who fight at the same time.</summary>
    public const int SeatCount = 3;

    // What units are told.
    public const int MsgID_EquipChanged = 0;
    public const int MsgID_Attack = 1;
    public const int MsgID_AttributeChanged = 2;

    StorageSystem storageSystem = null!;

    public SceneSaveData SceneSaveData { get; private set; } = null!;

    /// <summary>The stage, counted from 0 through the whole campaign.</summary>
    public BindableProperty<int> Level { get; } = new(0);

    /// <summary>The chapter, counted from 1.</summary>
    public BindableProperty<int> Chapter { get; } = new(0);

    /// <summary>The battle's own speed; nothing else follows it.</summary>
    public BindableProperty<float> TimeScale { get; } = new(1);

    /// <summary>Seconds left for a boss.</summary>
    public BindableProperty<int> Timmer { get; } = new(0);

    /// <summary>Units that still fight, and those that are still to be seen.</summary>
    public BindableProperty<int> RoleCount { get; } = new(0);
    public BindableProperty<int> RoleCountFinal { get; } = new(0);
    public BindableProperty<int> MonsterCount { get; } = new(0);
    public BindableProperty<int> MonsterCountFinal { get; } = new(0);

    public BindableProperty<ESceneState> SceneState { get; } = new(ESceneState.None);

    protected override void OnInit()
    {
        storageSystem = ThisScope.Need<StorageSystem>();
        SceneSaveData = storageSystem.ReadData<SceneSaveData>(SavePath) ?? new SceneSaveData();
        while (SceneSaveData.RoleExist.Count < SeatCount)
            SceneSaveData.RoleExist.Add(NullRoleID);
        Level.Value = SceneSaveData.LevelIndex;
        Chapter.Value = SceneSaveData.Chapter;
    }

    public void SaveData() => storageSystem.CommitData(SavePath, SceneSaveData);

    /// <summary>Sets how fast the battle runs; 0 or less keeps the speed.</summary>
    public void ChangeSceneSpeed(bool init, float forceValue)
    {
        if (forceValue > 0)
            TimeScale.Value = forceValue;
    }

    /// <summary>Seats a hero, or empties the seat when the hero already has one.</summary>
    /// <param name="init">Restarts the battle with the new team.</param>
    public void UpdataRole(string roleID, int index, bool init)
    {
        var seats = SceneSaveData.RoleExist;
        seats[index] = seats.Contains(roleID) ? NullRoleID : roleID;
        SaveData();
        if (init)
            Unbuilt.Asked(this, "the restart of the battle");
    }

    /// <summary>Seats a hero that the player has just won, while the lessons last.</summary>
    public void AutomaticEntry(string id) => Unbuilt.Asked(this);

    public void Ready() => Unbuilt.Asked(this);

    public void SceneCreate() => Unbuilt.Asked(this);

    public void CheckBattleStartAdditions() => Unbuilt.Asked(this);

    void ITick.Tick(float deltaTime)
    {
    }

    // The stages at which features open.
    public int baoxiang { get; private set; }
    public int Dungeon { get; private set; }
    public int juese { get; private set; }
    public int dianchi { get; private set; }
    public int zhaomu { get; private set; }
    public int daystore { get; private set; }
    public int fuli { get; private set; }
    public int OpenTask { get; private set; }

    /// <summary>The wave holds a boss.</summary>
    public bool BossFlag { get; private set; }

    /// <summary>The prize of the bubble that is shown.</summary>
    public int adId { get; private set; }

    public void ClearAd() => Unbuilt.Asked(this);

    public void UpdateBgm() => Unbuilt.Asked(this);

    public void RestartChallenge() => Unbuilt.Asked(this);

    public void RestartBattle(bool operating, bool Variablematrix) => Unbuilt.Asked(this);

    public void SetTutorialScenePause(bool value) => Unbuilt.Asked(this);
}
