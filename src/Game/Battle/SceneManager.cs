using Brast;

namespace Marrowfel;

/// <summary>Leads the team through waves, stages and chapters.</summary>
public sealed class SceneManager : AbstractSystem, ITick
{
    public const string SavePath = "SceneSaveDataPath2";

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
        Level.Value = SceneSaveData.LevelIndex;
        Chapter.Value = SceneSaveData.Chapter;
    }

    public void SaveData() => storageSystem.CommitData(SavePath, SceneSaveData);

    public void Ready() => Unbuilt.Asked(this);

    public void SceneCreate() => Unbuilt.Asked(this);

    public void CheckBattleStartAdditions() => Unbuilt.Asked(this);

    void ITick.Tick(float deltaTime)
    {
    }
}
