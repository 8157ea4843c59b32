using Art;
using Host;
using SkiaSharp;

namespace Marrowfel.UI;

partial class OpeningAnimationPanel
{
    const float PictureWidth = 980;
    const float PictureHeight = 446;

    /// <summary>The height on the battle's screen that is in the middle of a picture.</summary>
    const float Eye = 790;

    /// <summary>Where somebody stands in a picture.</summary>
    const float Road = -118;

    static readonly SKColor Evening = Tone.Hex("#7A1E4A").WithAlpha(110);

    /// <summary>The land of the first battle, which is there already.</summary>
    static readonly Scene land = Scene.Find("Meadow");

    public static Node Template()
    {
        var root = Kit.Screen<OpeningAnimationPanel>(out var panel);
        panel.buttonPro = root.Hall(Palette.Sun.WithAlpha(60), 0);
        panel.AddPicture(root, 690, AddPeace);
        panel.AddPicture(root, 202, AddMonsters);
        panel.AddPicture(root, -286, AddTurret);
        var logo = root.Picture("logo", 0, -710, 740, 363).Node;
        logo.Active = false;
        panel.GraphicList.Add(logo);
        panel.cloBtn = root.Glass(440, 44, 170, 64).From(0.5f, 0).Pressable();
        panel.hintText = panel.cloBtn.Node.Title(0, 0, 140, 25);
        return root;
    }

    static void AddPeace(Node place)
    {
        AddNeighbour(place, 1, -300, 0.78f, "idle");
        AddNeighbour(place, 2, -110, 0.78f, "cheer");
        place.Effect(Drone.Make, 230, 20);
    }

    static void AddMonsters(Node place)
    {
        place.Cover("evening").Add(new Image { Sprite = Host.Sprite.White, Colour = Evening });
        AddNeighbour(place, 1, -400, -0.78f, "run");
        AddNeighbour(place, 2, -270, -0.78f, "run");
        place.Effect(() => Bosses.Make(Bosses.All[0]), 150, Road, 0.8f);
        place.Effect(() => Monsters.Make(Monsters.All[0]), -60, Road);
        place.Effect(() => Monsters.Make(Monsters.All[1]), 380, Road);
    }

    static void AddTurret(Node place) => place.Effect(Turrets.Make, -200, Road, 1.35f).Skin = Turrets.All[0].Skin;

    /// <summary>One of those whom the player has just seen on the loading screen.</summary>
    /// <param name="scale">Negative for somebody who looks to the left.</param>
    static void AddNeighbour(Node place, int hero, float x, float scale, string clip)
    {
        var puppet = place.Effect(() => Heroes.Make(Heroes.All[hero]), x, Road, MathF.Abs(scale));
        puppet.Scale = new(scale, MathF.Abs(scale));
        puppet.Play(clip);
    }

    /// <summary>A framed view of the land with somebody in it, and a line of the story below.</summary>
    void AddPicture(Node root, float y, Action<Node> addCast)
    {
        var picture = root.Box(0, y, PictureWidth, PictureHeight, "picture");
        picture.Picture("card", 0, 0, PictureWidth + 24, PictureHeight + 24);
        var view = picture.Box(0, 0, PictureWidth - 16, PictureHeight - 16, "view");
        view.Add<Clip>();
        view.Cover("sky").Add(new Image { Sprite = land.Sheet["sky"] });
        foreach (var layer in SceneLayer.All.Where(layer => !layer.IsFront))
        {
            var body = layer.Body;
            view.Box(0, Eye - body.MidY, body.Width, body.Height).Add(new Image { Sprite = land.Sheet[layer.Name] });
        }
        addCast(view);
        var band = picture.Glass(0, 46, 860, 64).From(0.5f, 0).Node;
        texts.Add(band.Title(0, 0, 820, 28));
        GraphicList.Add(picture);
        picture.Active = false;
    }
}
