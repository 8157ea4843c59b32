using Host;
using Utility;
using Velloway.Ostrel;

namespace Brast;

/// <summary>
/// Starts the game: hooks for errors and focus, the check of old saves, then one scope after another.
/// </summary>
public static class GameManager
{
    /// <summary>Filled with an error's text and its stack trace.</summary>
    public const string ReportExceptionTitle = "[Custom]>> {0}\n\nstackTrace:\n{1}";

    static GamePrepareLifetimeScope? gamePrepare;

    /// <summary>The game's entry; the program calls it once, with its stage and its assets at hand.</summary>
    public static void GameStart()
    {
        Ostrel.Instance.isAutoCollectException = false;
        Log.Written += ReportError;
        App.Current.FocusChanged += OnFocus;
        App.Current.Quitting += OnQuit;
        VersionExtend.InitVersion();
        StartOver();
    }

    /// <summary>Builds the first scope; nothing stays behind of a start that failed.</summary>
    public static void StartOver()
    {
        gamePrepare?.Dispose();
        gamePrepare = new GamePrepareLifetimeScope();
        gamePrepare.Brast();
    }

    static void ReportError(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception)
            Ostrel.Instance.ReportException(string.Format(ReportExceptionTitle, text, stack));
    }

    static void OnFocus(bool gained)
    {
        if (gained)
            return;
        TimeSystem.OnApplicationQuit();
        gamePrepare?.SaveAll();
    }

    /// <summary>Children end first and write what they hold; nothing of this run stays behind.</summary>
    static void OnQuit()
    {
        TimeSystem.OnApplicationQuit();
        gamePrepare?.Dispose();
        gamePrepare = null;
        Log.Written -= ReportError;
        App.Current.FocusChanged -= OnFocus;
        App.Current.Quitting -= OnQuit;
        App.Current.Preferences.Save();
    }
}
