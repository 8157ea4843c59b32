using System.Globalization;
using Host;

namespace Qz.Lanthorn.UI.Util;

/// <summary>Writes errors to the log under a name of their own.</summary>
public sealed class Logger(string name)
{
    public string Name => name;

    /// <param name="args">For the places {0}, {1} … of the message. Without any, braces are just braces.</param>
    public void Error(string msg, params object?[] args)
    {
        string text = args.Length == 0 ? msg : string.Format(CultureInfo.InvariantCulture, msg, args);
        Log.Error($"[  Error] {Name}: {text}");
    }
}
