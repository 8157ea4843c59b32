using Host;
using SkiaSharp;

namespace Tests.Host;

public sealed class SheetTests : IDisposable
{
    readonly Folder folder = new();
    int drawn;

    string Cache => folder["cache"];

    /// <summary>
    /// Many sizes, each sprite in a colour of its own: none lies on another, also when all are read from the disk.
    /// </summary>
    [Fact]
    public void Sprites_of_all_sizes_find_their_place_on_disk_and_off()
    {
        var random = new Random(5);
        var sheet = new Sheet("test");
        var colours = new Dictionary<Sprite, SKColor>();
        for (int i = 0; i < 300; i++)
        {
            var colour = new SKColor((byte)i, (byte)(i >> 8), (byte)random.Next(256));
            var box = SKRect.Create(-3, -3, random.Next(1, i % 50 == 0 ? 2500 : 120), random.Next(1, 120));
            colours[sheet.Add($"{i}", box, canvas => canvas.Clear(colour))] = colour;
        }
        foreach (bool isCached in new[] { false, true })
        {
            Assert.Equal(isCached, sheet.Make(1, Cache));
            foreach (var (sprite, colour) in colours)
                AssertPlain(sprite, colour);
        }
    }

    /// <summary>
    /// Whichever byte of the file is wrong or missing, the sheet is drawn anew and the file is mended.
    /// </summary>
    [Fact]
    public void A_broken_cache_is_made_anew()
    {
        Small().Make(1, Cache);
        string file = Directory.GetFiles(Cache).Single();
        var whole = File.ReadAllBytes(file);
        for (int i = 0; i < whole.Length; i += 5)
        {
            var broken = i % 2 == 0 ? whole[..i] : (byte[])whole.Clone();
            if (i % 2 != 0)
                broken[i] ^= 0x5A;
            File.WriteAllBytes(file, broken);
            drawn = 0;
            var sheet = Small();
            bool isCached = sheet.Make(1, Cache);
            Assert.True(!isCached && drawn == 1, $"byte {i} of {whole.Length}");
            AssertPlain(sheet["red"], SKColors.Red);
            Assert.Equal(whole, File.ReadAllBytes(file));
        }
        Assert.True(Small().Make(1, Cache));
        Assert.False(Small().Make(1, Cache, "newer art"));
    }

    [Fact]
    public void Without_a_place_for_the_cache_all_is_drawn_every_time()
    {
        File.WriteAllText(Cache, "a file where the folder should be");
        Assert.False(Small().Make(1, Cache));
        Assert.False(Small().Make(1, Cache));
        Assert.Equal(2, drawn);
    }

    [Fact]
    public void Old_sprites_stay_until_new_ones_are_ready_and_go_with_the_sheet()
    {
        var stage = new Stage();
        var sheet = Small();
        var sprite = sheet["red"];
        Assert.Null(sprite.Page);
        sheet.Make(1);
        var first = sprite.Page;
        stage.Step(0);
        var larger = sheet.MakeInBackground(2);
        var largest = sheet.MakeInBackground(3);
        Assert.Same(first, sprite.Page);
        while (!largest.IsCompleted || !larger.IsCompleted)
            stage.Step(0);
        Assert.Equal(30, sprite.Source.Width);
        sheet.Release();
        Assert.Null(sprite.Page);
    }

    /// <summary>A guest shares the pages of its host until it gets pages of its own.</summary>
    [Fact]
    public void Sheets_that_are_seen_together_share_their_pages()
    {
        var (figure, other) = (Small(), Small());
        var battle = new Sheet("battle").Add(figure).Add(other);
        battle.Make(1);
        Assert.Same(figure["red"].Page, other["red"].Page);
        figure.Make(1);
        battle.Release();
        Assert.NotNull(figure["red"].Page);
        Assert.Null(other["red"].Page);
    }

    public void Dispose() => folder.Dispose();

    Sheet Small()
    {
        var sheet = new Sheet("small");
        sheet.Add("red", new SKRect(0, 0, 10, 10), canvas =>
        {
            drawn++;
            canvas.Clear(SKColors.Red);
        });
        return sheet;
    }

    static void AssertPlain(Sprite sprite, SKColor colour)
    {
        using var pixels = sprite.Page!.Image.PeekPixels();
        var place = sprite.Source;
        Assert.Equal(sprite.Box.Width, place.Width);
        Assert.Equal(colour, pixels.GetPixelColor((int)place.Left, (int)place.Top));
        Assert.Equal(colour, pixels.GetPixelColor((int)place.Right - 1, (int)place.Top));
        Assert.Equal(colour, pixels.GetPixelColor((int)place.Left, (int)place.Bottom - 1));
        Assert.Equal(colour, pixels.GetPixelColor((int)place.Right - 1, (int)place.Bottom - 1));
    }
}
