using System.Numerics;
using Art;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace GameMain;

/// <summary>
/// The canyon and the fight on the loading screen. Everything is drawn beside the game and comes on as soon as it is
/// ready, so that the first picture doesn't wait for it.
/// </summary>
sealed class LoadingCast
{
    /// <summary>The canyon is shown larger than in a battle.</summary>
    const float Zoom = 1.7f;

    /// <summary>
    /// How fast the layers pass by, beside the farthest one: as if somebody walked around the fight, whose own ground
    /// stands still.
    /// </summary>
    static readonly (string Layer, float Speed)[] Speeds =
        [("clouds", 1.3f), ("far", 1), ("near", 0.6f), ("props", 0), ("ground", 0)];

    readonly Studio studio = Studio.Current;
    readonly List<Sheet> sheets = [];
    readonly LoadingPanel panel;

    public LoadingCast(LoadingPanel panel)
    {
        this.panel = panel;
        studio.Draw(() => Use(Scenery.Make(Opening.Scene)), ShowCanyon);
        Enter(() => Bosses.Make(Bosses.All[0]), 230, 1330, 1.62f, 190, 900, ["idle", "attack"]);
        Enter(() => Heroes.Make(Heroes.All[2]), -416, 1500, 1.42f, 66, -500, ["idle", "attack", "attack"]);
        Enter(() => Heroes.Make(Heroes.All[1]), 60, 1560, 1.5f, 66, -800, ["attack", "idle", "attack"]);
        Enter(() => Heroes.Make(Heroes.All[0]), -210, 1630, 1.74f, 66, -700, ["idle", "cheer", "attack"]);
    }

    /// <summary>Gives back the pictures.</summary>
    public void Leave()
    {
        lock (sheets)
            foreach (var sheet in sheets)
                studio.Drop(sheet);
    }

    Sheet Use(Sheet sheet)
    {
        lock (sheets)
            sheets.Add(sheet);
        studio.Use(sheet, Zoom);
        return sheet;
    }

    void ShowCanyon(Sheet sheet)
    {
        foreach (var (name, speed) in Speeds)
        {
            var layer = SceneLayer.All.First(layer => layer.Name == name);
            var body = layer.Body;
            var image = name == "far" ? panel.uvImg : new Node(name).Under(panel.scenery).Add(new UVImage());
            image.Sprite = sheet[name];
            image.uSpeed = speed * panel.uSpeed;
            image.Node.Size = new Vector2(body.Width, body.Height) * Zoom;
            image.Node.Anchored = new Vector2(0, Stage.ReferenceHeight / 2 - body.MidY * Zoom);
            image.Node.MoveLast();
        }
        panel.scenery.Alpha = 0;
        panel.scenery.FadeTo(1, 0.3f);
    }

    void Enter(
        Func<Figure> make, float x, float y, float size, float shadow, float from, string[] clips)
    {
        var place = new Node { Position = new Vector3(x + from, Stage.ReferenceHeight / 2 - y, 0) }.Under(panel.fight);
        studio.Draw(() =>
        {
            var figure = make();
            Use(figure.Sheet);
            return figure;
        }, figure =>
        {
            var ground = place.Box(0, 0, shadow * 2.4f * size, shadow * 0.44f * size, "shadow");
            ground.Add(new Image { Sprite = Opening.Sheet["shadow"] });
            var puppet = new Node(figure.Name) { Scale = new Vector2(size) }.Under(place).Add(new Puppet { Rig = figure.Rig });
            place.MoveXTo(x, 0.45f).Ease(Ease.OutBack);
            int next = 0;
            puppet.Complete += _ => puppet.Play(clips[next++ % clips.Length]);
            puppet.Play(clips[^1]);
        });
    }
}
