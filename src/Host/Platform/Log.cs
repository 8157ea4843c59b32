namespace Host;

/// <summary>How serious a line of the log is.</summary>
public enum LogKind
{
    Error,
    Assert,
    Warning,
    Log,
    Exception,
}

/// <summary>The log of the whole program. Whoever keeps or reports lines listens to <see cref="Written"/>.</summary>
public static class Log
{
    /// <summary>Text, stack trace ("" for plain lines) and kind; may come from any thread.</summary>
    public static event Action<string, string, LogKind>? Written;

    public static void Info(string text) => Write(text, "", LogKind.Log);

    public static void Warning(string text) => Write(text, "", LogKind.Warning);

    public static void Error(string text) => Write(text, Environment.StackTrace, LogKind.Error);

    public static void Exception(Exception error, string where = "") =>
        Write(where == "" ? error.Message : $"{where}: {error.Message}", error.ToString(), LogKind.Exception);

    static void Write(string text, string stack, LogKind kind)
    {
        if (kind != LogKind.Log)
            Console.Error.WriteLine(stack == "" ? text : $"{text}\n{stack}");
        Written?.Invoke(text, stack, kind);
    }
}
