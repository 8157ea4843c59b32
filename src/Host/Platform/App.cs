using System.Globalization;

namespace Host;

/// <summary>The running program besides its stage: its folder, preferences, assets, sound, focus and end.</summary>
public sealed class App
{
    static App? current;

    public App(string dataFolder, string version)
    {
        DataFolder = dataFolder;
        Version = version;
        Preferences = new Preferences(Path.Combine(dataFolder, "preferences.json"));
        current = this;
    }

    /// <summary>There is one program; tests that start the whole game make a new one each.</summary>
    public static App Current => current ?? throw new InvalidOperationException("no program is running");

    public string DataFolder { get; }
    public string Version { get; }
    public Preferences Preferences { get; }
    public AssetCatalogue Assets { get; } = new();
    public Speaker Speaker { get; } = new();

    /// <summary>The user's languages, the favourite first, such as "de-AT".</summary>
    public IReadOnlyList<string> Languages { get; set; } = [CultureInfo.CurrentUICulture.Name];

    public int TargetFrameRate { get; set; } = 60;
    public bool NeverSleep { get; set; }

    /// <summary>True when the window gains the focus, false when it loses it.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>The program ends after this: write what must not be lost.</summary>
    public event Action? Quitting;

    public bool HasQuit { get; private set; }

    public void Focus(bool gained) => Tell(FocusChanged, handler => handler(gained));

    /// <summary>Everybody writes what must not be lost, the preferences last.</summary>
    public void Quit()
    {
        if (HasQuit)
            return;
        HasQuit = true;
        Tell(Quitting, handler => handler());
        Preferences.Save();
    }

    /// <summary>One listener that fails doesn't keep the others from saving.</summary>
    static void Tell<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }
}
