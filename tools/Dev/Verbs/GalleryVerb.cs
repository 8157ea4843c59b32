using System.Numerics;
using Art;
using Host;
using Marrowfel.UI;

namespace Dev.Verbs;

/// <summary>Shows all pages in a window: click one to open it, Escape goes back.</summary>
public sealed class GalleryVerb : Verb
{
    const int Columns = 3;

    readonly List<Page> pages = Found.All<Page>();
    Stage stage = null!;
    App app = null!;

    public override string Help => "[PAGE]: all pages in a window; click one to open it, Escape goes back";

    public override int Run(Arguments arguments)
    {
        using var folder = DataFolder.TryTake(Path.Combine(Path.GetTempPath(), "marrowfel-gallery"));
        if (folder == null)
        {
            Console.WriteLine("a gallery is open already");
            return 2;
        }
        app = new App(folder.Path, "0.0.0");
        stage = new Stage();
        using var window = new Window(stage, "Gallery");
        Interface.Make(stage.PixelsPerUnit);
        stage.Pointer.Back += ShowContents;
        ShowContents();
        if (pages.Find(page => page.Name == arguments.Names.FirstOrDefault()) is { } first)
            Open(first);
        new GameLoop(app, stage, window, folder).Run();
        return 0;
    }

    void ShowContents()
    {
        Clear();
        var contents = stage.Canvas(Stage.Layers.Length - 1).Cover("contents");
        for (int i = 0; i < pages.Count; i++)
        {
            var page = pages[i];
            float x = (i % Columns - (Columns - 1) / 2f) * 340;
            float y = 860 - i / Columns * 130;
            contents.Button(ButtonColour.Blue, x, y, 320, 110, out var text).onClick.AddListener(() => Open(page));
            text.Text = page.Name;
        }
    }

    void Open(Page page)
    {
        if (App.Current != app)
            App.Current.Quit();
        Clear();
        page.Build(stage);
    }

    /// <summary>
    /// Takes everything off the stage but the stage's own branches, and puts a plain ground behind what comes.
    /// </summary>
    void Clear()
    {
        Empty(stage.Field);
        var ground = new Node("ground") { Depth = 1000, SizeDelta = new Vector2(100) }.Under(stage.Field);
        ground.Add(new Image { Sprite = Sprite.White, Colour = Palette.Deep });
        for (int i = 0; i < Stage.Layers.Length; i++)
            Empty(stage.Canvas(i));
    }

    static void Empty(Node branch)
    {
        foreach (var child in branch.Children.ToArray())
            child.Destroy();
    }
}
