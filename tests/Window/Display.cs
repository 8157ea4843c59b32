using System.Diagnostics;
using SkiaSharp;

namespace Tests.Window;

/// <summary>The display as a player has it before him: what is seen, and a mouse.</summary>
static class Display
{
    public static SKBitmap Look()
    {
        string file = Path.GetTempFileName();
        Run("import", "-window", "root", $"png:{file}");
        var picture = SKBitmap.Decode(file);
        File.Delete(file);
        return picture;
    }

    public static void Click(int x, int y) => Run("xdotool", "mousemove", $"{x}", $"{y}", "click", "1");

    static void Run(string program, params string[] words)
    {
        using var process = Process.Start(program, words);
        process.WaitForExit();
        Assert.Equal(0, process.ExitCode);
    }
}
