using Brast;
using Host;

namespace Marrowfel;

/// <summary>
/// The game's catalogue: all tables, sprites, sounds, figures and templates. It is filled while the loading screen is
/// shown and only read afterwards.
/// </summary>
public sealed partial class AssetsManager : AbstractSystem
{
    /// <summary>Where a table lies; {0} is its file's name.</summary>
    public const string Address_Configs = "MarrowfelCore/AAResources/Configs/{0}";

    readonly List<string> failures = [];
    ResSubSystem resSubSystem = null!;

    protected override void OnInit() => resSubSystem = ThisScope.Need<ResSubSystem>();

    /// <summary>
    /// Queues everything the game needs, and starts to load it; the action follows once all is there.
    /// </summary>
    public void LoadAsset(Action action)
    {
        QueueSounds();
        QueueTemplates();
        QueueFigures();
        QueueTables();
        QueueWeapons();
        QueueAtlases();
        resSubSystem.AddLoadedCall(action);
        resSubSystem.Loading();
    }

    /// <summary>Puts the last things in order. The game doesn't start with half a catalogue.</summary>
    public void Ready()
    {
        if (failures.Count > 0)
            throw new InvalidDataException(string.Join('\n', failures));
        MonsterStrengthPair_A = Rows.Map([.. MonsterStrengthPair_A.Values.OrderBy(row => row.ID)], row => row.ID);
        MonsterStrengthPair_B = Rows.Map([.. MonsterStrengthPair_B.Values.OrderBy(row => row.ID)], row => row.ID);
        LevelConfigs_A = [.. LevelConfigs_A.OrderBy(row => row.chapter)];
    }

    void Table<T>(string file, Action<List<T>> keep) =>
        resSubSystem.LoadAssetAsync<TextAsset>(
            string.Format(Address_Configs, file),
            asset => Keep(file, asset, table => keep(Rows.Read<T>(table))));

    /// <summary>One thing that is missing or wrong doesn't hide the others.</summary>
    void Keep<T>(string name, T? asset, Action<T> keep) where T : class
    {
        try
        {
            keep(asset ?? throw new FileNotFoundException("it is missing"));
        }
        catch (Exception error)
        {
            Log.Exception(error, name);
            failures.Add($"{name}: {error.Message}");
        }
    }
}
