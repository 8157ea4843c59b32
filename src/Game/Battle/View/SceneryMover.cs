using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>Keeps a part that moves by itself at its place on a layer while that passes by.</summary>
public sealed class SceneryMover : Component
{
    const float Beat = 3.4f;

    /// <summary>Who reaches further may show at both ends of the screen at once.</summary>
    const float MostReach = (Strip.Width - Stage.ReferenceWidth) / 2;

    float age;

    public required Mover Mover { get; init; }
    public required Image Layer { get; init; }

    /// <summary>Whose time counts: parts that turn together stay together, whenever they came.</summary>
    public SceneryView? View { get; init; }

    /// <summary>Units to the right.</summary>
    public float Ahead { get; init; }

    public bool IsWide => Mover.Reach > MostReach;

    /// <summary>What is wide is added twice, or it would be missing at one end of the land.</summary>
    /// <param name="parent">Its origin is in the middle of a battle's lower edge.</param>
    public static SceneryMover[] Add(Node parent, Mover mover, Sheet sheet, Image layer, SceneryView? view = null)
    {
        float[] places = mover.Reach > MostReach ? [0, Strip.Width] : [0];
        return
        [
            .. places.Select(ahead =>
            {
                var node = new Node(mover.Name).Under(parent);
                node.Add(new Image { Sprite = sheet[mover.Name] });
                return node.Add(new SceneryMover { Mover = mover, Layer = layer, View = view, Ahead = ahead });
            }),
        ];
    }

    protected override void LateUpdate(float dt)
    {
        age += dt;
        float time = View?.Age ?? age;
        float wave = MathF.Sin(time * MathF.Tau / Mover.Period);
        float left = -Stage.ReferenceWidth / 2 - Mover.Reach;
        float x = Mover.X + Mover.Drift * time + Mover.Roam * wave - (Layer.Offset + 0.5f) * Strip.Width - left;
        x += left + Ahead - MathF.Floor(x / Strip.Width) * Strip.Width;
        float rise = Mover.Bob * MathF.Abs(MathF.Sin(time * Beat)) + Mover.Float * wave;
        if (Mover.Run != 0)
        {
            float way = time / Mover.Period % 1;
            rise -= Mover.Run * way;
            Node.Alpha = MathF.Sin(way * MathF.PI);
        }
        Node.Position = new Vector3(x, SceneryView.Edge - Mover.Y + rise, Node.Depth);
        Node.Angle = -(Mover.Hours > 0 ? HandAngle() : Mover.Turn * time + Mover.Swing * wave) % 360;
    }

    float HandAngle() => (float)(App.Current.Clock.Now.TimeOfDay.TotalHours / Mover.Hours % 1 * 360);
}
