using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Playing;

/// <summary>
/// The real game without a window, with a data folder, a clock and chances of its own. Runs share nothing, but only one
/// may live at a time.
/// </summary>
public sealed class GameRun : IDisposable
{
    const float FrameTime = 1 / 60f;
    const float Patience = 30;

    readonly List<string> errors = [];
    readonly bool keepsFolder;

    /// <param name="folder">An earlier run's folder, to go on with its saves.</param>
    /// <param name="isNewPlayer">With the opening and the lessons; other players have had them.</param>
    public GameRun(string? folder = null, TestClock? clock = null, bool isNewPlayer = false)
    {
        keepsFolder = folder != null;
        Clock = clock ?? new();
        App = new App(folder ?? Directory.CreateTempSubdirectory("marrowfel-").FullName, "1.0.0")
        {
            CacheFolder = Path.Combine(AppContext.BaseDirectory, "cache"),
            Clock = Clock,
            Random = new Random(1),
        };
        App.Assets.IsImmediate = true;
        Log.Written += Collect;
        Stage = new Stage();
        Stage.Resize(270, 480);
        Content.AddTo(App.Assets);
        if (!isNewPlayer && !Directory.Exists(FileUtils.SaveFolder))
            new RecordFolder(FileUtils.SaveFolder).Write(new()
            {
                [TutorialManager.SavePath] = TutorialSaveData.Finished.ToJson(),
            });
        GameManager.GameStart();
    }

    public App App { get; }
    public TestClock Clock { get; }
    public Stage Stage { get; }

    /// <summary>Everything that the game logged as an error.</summary>
    public IReadOnlyList<string> Errors => errors;

    /// <summary>The game's own scope; there is none before the loading screen.</summary>
    public ILifeScope? Scope => LifetimeScopeHelper.GetLifeScopeByType(MFLifetimeScope.LifetimeType);

    /// <summary>Steps until something is true, and fails when so many seconds of game time were not enough.</summary>
    public void PlayUntil(Func<bool> isReached, float patience = Patience)
    {
        for (float time = 0; !isReached(); time += FrameTime)
        {
            Assert.True(time < patience, $"not reached. Errors: {string.Join('\n', errors)}");
            Stage.Step(FrameTime);
        }
    }

    /// <summary>Loads the game, and gives its scope once the main screen is open.</summary>
    public ILifeScope Load()
    {
        PlayUntil(() => Scope?.Get<GuideExecutor>()?.GetPanel() != null);
        return Scope!;
    }

    public void Dispose()
    {
        App.Quit();
        Log.Written -= Collect;
        if (!keepsFolder)
            Directory.Delete(App.DataFolder, recursive: true);
    }

    void Collect(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception)
            errors.Add($"{text}\n{stack}");
    }
}
