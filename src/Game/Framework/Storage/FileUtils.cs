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
        string aside = string.Create(CultureInfo.InvariantCulture, $"{SaveFolder}.old-{DateTime.UtcNow:yyyyMMdd-HHmmss}");
        Directory.Move(SaveFolder, aside);
        return aside;
    }
}
