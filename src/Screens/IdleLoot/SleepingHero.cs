using System.Numerics;
using Art;
using Brast;
using Host;

namespace Marrowfel.UI;

/// <summary>A hero of the team who sleeps at the fire, where the battle is fought by day.</summary>
public sealed class SleepingHero : MonoBase
{
    const float Snore = 2.6f;
    const float Scale = 0.86f;

    /// <summary>The height on the battle's screen that the view's lower edge shows.</summary>
    const float Foot = 985;

    Label[] letters = [];
    Node place = null!;
    UIRole hero = null!;
    float time;

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    public static SleepingHero In(Node view)
    {
        var camp = view.Add(new SleepingHero());
        camp.place = view.Cover("place");
        float ground = 40 - view.Size.Y / 2;
        view.Effect(CampFire.Make, -190, ground - 6, 0.9f);
        camp.hero = UIRole.In(view, 20, ground - 8, 0.88f, new Area(-230, 0, 400, view.Size.Y - 44));
        camp.letters = [.. Enumerable.Range(0, 3).Select(_ => view.Title(0, 0, 60, 46, "z"))];
        foreach (var letter in camp.letters)
            letter.Node.Active = false;
        return camp;
    }

    protected override void Start()
    {
        AddPlace();
        if (!hero.ShowLeader())
            return;
        hero.skeleton.Play("sleep", mix: 0);
        foreach (var letter in letters)
            letter.Node.Active = true;
    }

    protected override void Update(float dt)
    {
        time += dt / Snore;
        for (int i = 0; i < letters.Length; i++)
        {
            float way = (time + i / (float)letters.Length) % 1;
            var letter = letters[i].Node;
            letter.Anchored = new Vector2(104 + 90 * way + 8 * MathF.Sin(way * 9), 20 + 100 * way);
            letter.Scale = new(0.5f + 0.6f * way);
            letter.Alpha = MathF.Min(1, 4 * MathF.Min(way, 1 - way));
        }
    }

    /// <summary>The scene is drawn already: its battle goes on behind the window.</summary>
    void AddPlace()
    {
        var scene = Scene.Find(ThisScope.Need<SceneManager>().SceneMap);
        place.Cover("sky").Add(new Image { Sprite = scene.Sheet["sky"] });
        float foot = -Node.Size.Y / 2;
        foreach (var layer in SceneLayer.All.Where(layer => !layer.IsFront))
        {
            var body = layer.Body;
            float y = foot + (Foot - body.MidY) * Scale;
            var band = place.Box(0, y, body.Width * Scale, body.Height * Scale, layer.Name);
            band.Add(new Image { Sprite = scene.Sheet[layer.Name] });
        }
    }
}
