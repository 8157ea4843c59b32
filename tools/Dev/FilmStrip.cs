using Host;
using SkiaSharp;

namespace Dev;

/// <summary>Moments of a stage in one picture, in rows from left to right.</summary>
sealed class FilmStrip(int columns) : IDisposable
{
    readonly List<SKImage> moments = [];

    /// <summary>Adds what the stage shows now.</summary>
    public void Add(Stage stage)
    {
        using var surface = SKSurface.Create(new SKImageInfo(stage.Width, stage.Height));
        surface.Canvas.Clear(new SKColor(0x3A, 0x36, 0x88));
        using var backdrop = new Backdrop();
        backdrop.Paint(surface.Canvas, stage);
        stage.Paint(surface.Canvas);
        moments.Add(surface.Snapshot());
    }

    public void Save(string file)
    {
        int width = moments[0].Width;
        int height = moments[0].Height;
        int rows = (moments.Count + columns - 1) / columns;
        using var strip = SKSurface.Create(new SKImageInfo(Math.Min(columns, moments.Count) * width, rows * height));
        for (int i = 0; i < moments.Count; i++)
            strip.Canvas.DrawImage(moments[i], i % columns * width, i / columns * height, SKSamplingOptions.Default);
        using var image = strip.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        foreach (var moment in moments)
            moment.Dispose();
    }
}
