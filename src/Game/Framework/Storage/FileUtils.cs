using System.Globalization;
using Host;

namespace Brast;

/// <summary>Where the save records are.</summary>
public static class FileUtils
{
    public static string SaveFolder => Path.Combine(App.Current.DataFolder, "SaveData");

    /// <summary>Makes room for a fresh start without deleting anything; returns the old records' new place.</summary>
    public static string? MoveSaveFolderAside()
    {
        if (!Directory.Exists(SaveFolder))
            return null;
        string now = DateTime.UtcNow.ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
        string aside = $"{SaveFolder}.old-{now}";
        Directory.Move(SaveFolder, aside);
        return aside;
    }
}
