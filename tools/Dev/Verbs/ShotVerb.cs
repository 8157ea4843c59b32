using Host;
using SkiaSharp;

namespace Dev.Verbs;

/// <summary>Makes pictures of pages without a display.</summary>
public sealed class ShotVerb : Verb
{
    public override string Help =>
        "PAGE [SUBJECT] [--out x.png] [--width 1080] [--height 1920] [--at SECONDS] [--long]: a picture of a page, "
        + "also in a language with long words";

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
        page.HasLongTexts = arguments.Has("long");
        page.Build(stage);
        stage.Play(arguments.Number("at", 0.1f));
        Save(stage, arguments.Text("out", $"{page.Name}.png"));
        return 0;
    }

    static void Save(Stage stage, string file)
    {
        using var surface = SKSurface.Create(new SKImageInfo(stage.Width, stage.Height));
        surface.Canvas.Clear(new SKColor(0x3A, 0x36, 0x88));
        using var backdrop = new Backdrop();
        backdrop.Paint(surface, stage);
        stage.Paint(surface.Canvas);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
        Console.WriteLine($"{file}: {stage.Batches} batches, {stage.Quads} quads");
    }
}
