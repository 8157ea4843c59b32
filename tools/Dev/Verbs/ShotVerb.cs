using Host;
using SkiaSharp;

namespace Dev.Verbs;

/// <summary>Makes pictures of pages without a display.</summary>
public sealed class ShotVerb : Verb
{
    public override string Help => """
        PAGE [SUBJECT] [--out x.png] [--width 1080] [--height 1920] [--at SECONDS] [--language German] [--long]
        [--frames 1] [--every 0.1]: a picture of a page, also in a language with long words, or a strip of several moments
        """;

    public override int Run(Arguments arguments)
    {
        var pages = Found.All<Page>();
        var page = pages.Find(p => p.Name == arguments.Names.FirstOrDefault());
        if (page == null)
        {
            Console.WriteLine($"Pages: {string.Join(", ", pages.Select(p => p.Name))}");
            return 2;
        }
        int width = (int)arguments.Number("width", 1080);
        int height = (int)arguments.Number("height", width * 16 / 9);
        var stage = new Stage();
        stage.Resize(width, height);
        page.Subject = arguments.Names.ElementAtOrDefault(1) ?? "";
        page.Language = arguments.Has("long") ? "long" : arguments.Text("language", "");
        page.Build(stage);
        stage.Play(arguments.Number("at", 0.1f));
        int frames = (int)arguments.Number("frames", 1);
        string file = arguments.Text("out", $"{page.Name}.png");
        using var picture = PaintStrip(stage, frames, arguments.Number("every", 0.1f));
        Save(picture, file);
        Console.WriteLine($"{file}: {stage.Batches} batches, {stage.Quads} quads");
        return 0;
    }

    /// <summary>Several moments in rows, from left to right.</summary>
    static SKImage PaintStrip(Stage stage, int frames, float pause)
    {
        const int Columns = 6;
        int columns = Math.Min(frames, Columns);
        int rows = (frames + columns - 1) / columns;
        using var strip = SKSurface.Create(new SKImageInfo(columns * stage.Width, rows * stage.Height));
        for (int i = 0; i < frames; i++)
        {
            if (i > 0)
                stage.Play(pause);
            using var frame = Paint(stage);
            strip.Canvas.DrawImage(
                frame, i % columns * stage.Width, i / columns * stage.Height, SKSamplingOptions.Default);
        }
        return strip.Snapshot();
    }

    static SKImage Paint(Stage stage)
    {
        using var surface = SKSurface.Create(new SKImageInfo(stage.Width, stage.Height));
        surface.Canvas.Clear(new SKColor(0x3A, 0x36, 0x88));
        using var backdrop = new Backdrop();
        backdrop.Paint(surface.Canvas, stage);
        stage.Paint(surface.Canvas);
        return surface.Snapshot();
    }

    static void Save(SKImage image, string file)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
