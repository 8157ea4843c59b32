using System.Globalization;
using Host;

namespace Brast;

/// <summary>
/// Decides at the start whether this version can read the saves that it finds. Neither an update nor an old version
/// costs progress: saves that are too old are moved aside, and newer ones are left to the game that wrote them.
/// </summary>
public static class VersionExtend
{
    const string VersionKey = "version-1";
    const string FormatKey = "save-format";

    /// <summary>Raise it only when older saves can't be read any more.</summary>
    const int OldestFormat = 1;
    const int Format = 1;

    /// <summary>Where the saves went that were too old, for a message to the player; null when all is well.</summary>
    public static string? MovedAside { get; private set; }

    public static void InitVersion()
    {
        MovedAside = null;
        var preferences = App.Current.Preferences;
        if (!int.TryParse(preferences.Get(FormatKey), CultureInfo.InvariantCulture, out int stored))
            stored = Format;
        if (stored > Format)
            throw new NotSupportedException(
                $"Your progress in {FileUtils.SaveFolder} was saved by a newer version. Please start that one.");
        if (stored < OldestFormat)
        {
            MovedAside = FileUtils.MoveSaveFolderAside();
            Log.Warning($"saves of format {stored} are too old; they are in {MovedAside}");
        }
        preferences.Set(VersionKey, App.Current.Version);
        preferences.Set(FormatKey, Format.ToString(CultureInfo.InvariantCulture));
        preferences.Save();
    }
}
