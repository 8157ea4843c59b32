using System.Globalization;

namespace Host;

/// <summary>Keeps the log in a file that a player can send us, down to the error that ends the program.</summary>
public sealed class LogKeeper : IDisposable
{
    readonly Lock access = new();
    readonly LogFile file;
    string lastText = "";
    int repeats;

    public LogKeeper(LogFile file)
    {
        this.file = file;
        Log.Written += Keep;
        AppDomain.CurrentDomain.UnhandledException += KeepLast;
    }

    public void Dispose()
    {
        Log.Written -= Keep;
        AppDomain.CurrentDomain.UnhandledException -= KeepLast;
        lock (access)
            KeepRepeats();
    }

    void KeepLast(object sender, UnhandledExceptionEventArgs fault) =>
        Keep("the program ends", fault.ExceptionObject.ToString()!, LogKind.Exception);

    /// <summary>A fault that comes back in every frame fills one line, not the file.</summary>
    void Keep(string text, string stack, LogKind kind)
    {
        lock (access)
        {
            if (text == lastText)
            {
                repeats++;
                return;
            }
            KeepRepeats();
            lastText = text;
            file.Write(stack == "" ? $"{kind}: {text}" : $"{kind}: {text}\n{stack}");
        }
    }

    void KeepRepeats()
    {
        if (repeats > 0)
            file.Write(string.Create(CultureInfo.InvariantCulture, $"(the same {repeats} more times)"));
        repeats = 0;
    }
}
