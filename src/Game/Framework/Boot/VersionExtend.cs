using System.Globalization;
using Host;

namespace Brast;

/// <summary>
/// Decides at the start whether this version can read the saves that it finds. An update never costs progress: only
/// saves that really can't be read are moved aside, never deleted.
/// </summary>
public static class VersionExtend
{
    const string VersionKey = "version-1";
    const string FormatKey = "save-format";

    /// <summary>Raise it only when older saves can't be read any more.</summary>
    const int OldestFormat = 1;
    const int Format = 1;

    /// <summary>
    /// Where the saves went that could not be read, for a message to the player; null when all is well.
    /// </summary>
    public static string? MovedAside { get; private set; }

    public static void InitVersion()
    {
        var preferences = App.Current.Preferences;
        MovedAside = null;
        if (preferences.Get(FormatKey) is { } stored && !CanRead(stored))
        {
            MovedAside = FileUtils.MoveSaveFolderAside();
            Log.Warning(
                $"saves of format {stored} can't be read by version {App.Current.Version}; they are in {MovedAside}");
        }
        preferences.Set(VersionKey, App.Current.Version);
        preferences.Set(FormatKey, Format.ToString(CultureInfo.InvariantCulture));
        preferences.Save();
    }

    static bool CanRead(string stored) =>
        !int.TryParse(stored, CultureInfo.InvariantCulture, out int format) || format is >= OldestFormat and <= Format;
}
