using System.Diagnostics;
using Art;
using Host;

namespace Dev.Verbs;

/// <summary>Measures how long sheets take, with and without the cache.</summary>
public sealed class SheetsVerb : Verb
{
    public override string Help =>
        "[--width 1080]: time, pages and memory of the interface, all scenes and all figures";

    public override int Run(Arguments arguments)
    {
        float scale = arguments.Number("width", 1080) / Stage.ReferenceWidth;
        string folder = Path.Combine(Path.GetTempPath(), $"sheets-{Environment.ProcessId}");
        Measure("interface", Interface.Sheet, scale, folder);
        foreach (var shelf in Interface.Shelves)
            Measure(shelf.Name, shelf, scale, folder);
        foreach (var scene in Scene.All)
            Measure(scene.Sheet.Name, scene.Sheet, scale, folder);
        var figures = new Sheet("figures");
        foreach (var monster in Monsters.All)
            figures.Add(Monsters.Make(monster).Sheet);
        foreach (var hero in Heroes.All)
            figures.Add(Heroes.Make(hero).Sheet);
        Measure("figures", figures, scale, folder);
        Directory.Delete(folder, true);
        return 0;
    }

    static void Measure(string name, Sheet sheet, float scale, string folder)
    {
        var clock = Stopwatch.StartNew();
        sheet.Make(scale);
        double made = clock.Elapsed.TotalSeconds;
        sheet.Make(scale, folder);
        clock.Restart();
        sheet.Make(scale, folder);
        double read = clock.Elapsed.TotalSeconds;
        long pixels = sheet.Pages.Sum(page => (long)page.Image.Width * page.Image.Height);
        string pages = string.Join(", ", sheet.Pages.Select(page => $"{page.Image.Width} x {page.Image.Height}"));
        Console.WriteLine($"{name}: made in {made:0.00} s, read in {read:0.00} s, {pixels * 4 >> 20} MB: {pages}");
    }
}
