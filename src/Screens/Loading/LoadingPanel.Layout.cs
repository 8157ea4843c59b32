using System.Numerics;
using Art;
using Host;
using Marrowfel;
using Marrowfel.UI;
using SkiaSharp;

namespace GameMain;

partial class LoadingPanel
{
    static readonly SKColor Dark = new(0x2A, 0x14, 0x40);

    public static Node Template()
    {
        var place = Place;
        var sky = Opening.MakeSky(place);
        Studio.Current.Use(Opening.Sheet);
        Studio.Current.Use(sky);
        var root = new Node { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var panel = root.Add(new LoadingPanel { uSpeed = 0.008f, place = place, sky = sky });
        panel.AddWorld(root);
        Foot(root, 720, Opening.Sheet["fade/up"]);
        panel.logoRect = Picture(root, "logo", 0, -420, 1000, 490).From(0.5f, 1).Node;
        panel.AddBar(root);
        panel.tipText = Text(root, 0, 104, 960, 25).From(0.5f, 0);
        panel.tipText.Colour = Palette.WarmLight;
        panel.versionText = Text(root, -112, 34, 180, 18).From(1, 0);
        panel.versionText.Across = Side.End;
        panel.versionText.Colour = SKColors.White.WithAlpha(150);
        panel.AddMessage(root);
        return root;
    }

    /// <summary>Where the player goes on; a new one sees the canyon.</summary>
    static Scene Place
    {
        get
        {
            string? last = App.Current.Preferences.Get(SceneManager.LastPlace);
            return Scene.All.FirstOrDefault(scene => scene.Name == last && PlaceMusic.Knows(last))
                ?? Scene.Find("Canyon");
        }
    }

    void AddWorld(Node root)
    {
        world = root.Box(0, 0, BgSize.X, BgSize.Y, "world").From(0.5f, 0);
        world.Pivot = new Vector2(0.5f, 0);
        world.Box(0, 0, BgSize.X, BgSize.Y, "sky").Add(new Image { Sprite = sky["sky"], Catches = true });
        if (sky.Find("sun", out var sun))               // none under thick clouds
            world.Box(60, 300, 1100, 1100, "sun").Add(new Image { Sprite = sun });
        scenery = world.Box(0, 0, BgSize.X, Stage.ReferenceHeight, "scenery").From(0.5f, 0);
        scenery.Pivot = new Vector2(0.5f, 0);
        uvImg = new Node("far").Under(scenery).Add(new UVImage());
        fight = root.Box(0, Stage.ReferenceHeight / 2, 0, 0, "fight").From(0.5f, 0);
    }

    /// <summary>The measure of loading is never seen; the filling follows it without a halt.</summary>
    void AddBar(Node root)
    {
        var bar = Picture(root, "bar", 0, 194, FillMax + 12, 48).From(0.5f, 0).Node;
        fillRect = bar.Box(6, 0, 0, 36, "measure");
        fillRect.AnchorMin = fillRect.AnchorMax = fillRect.Pivot = new Vector2(0, 0.5f);
        filling = Picture(bar, "bar/yellow", 0, 0, FillMax, 36);
        filling.Fill = 0;
        percentText = Text(bar, 0, 0, 200, 25);
    }

    void AddMessage(Node root)
    {
        var band = Foot(root, 520, Host.Sprite.White);
        messageText = Text(band, 0, 0, 960, 28);
        messageText.Node.Size = new Vector2(960, 460);
        messageText.Wrap = true;
        band.Active = false;
    }

    /// <summary>A dark band across the foot of the screen.</summary>
    static Node Foot(Node root, float height, Host.Sprite sprite)
    {
        var band = root.Box(0, 0, 0, height, "foot");
        band.AnchorMin = band.Pivot = Vector2.Zero;
        band.AnchorMax = new Vector2(1, 0);
        band.Add(new Image { Sprite = sprite, Colour = Dark.WithAlpha(238) });
        return band;
    }

    static Image Picture(Node parent, string sprite, float x, float y, float width, float height) =>
        parent.Box(x, y, width, height, sprite).Add(new Image { Sprite = Opening.Sheet[sprite] });

    static Label Text(Node parent, float x, float y, float width, float size) =>
        parent.Box(x, y, width, size * 1.6f, "text").Add(new Label { Face = Opening.Letters, Size = size });
}
