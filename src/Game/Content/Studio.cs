using Art;
using Host;

namespace Marrowfel;

/// <summary>Makes the sheets of sprites that are in use, and makes them again when the window gets another scale.</summary>
public sealed class Studio
{
    /// <summary>Changes with the drawing code, so that no old picture is taken from the cache.</summary>
    static readonly string version = typeof(Interface).Module.ModuleVersionId.ToString("N");

    readonly List<Sheet> inUse = [];
    readonly Stage stage = Stage.Current;
    readonly string cache = Path.Combine(App.Current.DataFolder, "Cache");

    /// <summary>One for each run of the program; first asked for on the stage's thread.</summary>
    public static Studio Current => App.Current.Single<Studio>();

    /// <summary>Makes a sheet that isn't in use yet; on any thread.</summary>
    public void Use(Sheet sheet)
    {
        lock (inUse)
        {
            if (inUse.Contains(sheet))
                return;
            inUse.Add(sheet);
        }
        sheet.Make(stage.PixelsPerUnit, cache, version);
    }

    /// <summary>Frees a sheet's pictures.</summary>
    public void Drop(Sheet sheet)
    {
        lock (inUse)
            inUse.Remove(sheet);
        sheet.Release();
    }

    /// <summary>For the window's new scale; the old pictures are shown until then.</summary>
    public void MakeAgain()
    {
        lock (inUse)
            foreach (var sheet in inUse)
                _ = sheet.MakeInBackground(stage.PixelsPerUnit, cache, version);
    }
}
