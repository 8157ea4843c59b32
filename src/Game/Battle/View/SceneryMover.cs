using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>Keeps a part that moves by itself at its place on a layer while that passes by.</summary>
sealed class SceneryMover : Component
{
    const float Beat = 3.4f;

    public required Mover Mover { get; init; }
    public required SceneryLayer Layer { get; init; }

    /// <summary>Whose time counts: parts that turn together stay together, whenever they came.</summary>
    public required SceneryView View { get; init; }

    /// <summary>Units to the right: what is wide is needed twice, or it is missing at one end of the land.</summary>
    public float Ahead { get; init; }

    protected override void LateUpdate(float dt)
    {
        float time = View.Age;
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

    float HandAngle() => (float)(DateTime.Now.TimeOfDay.TotalHours / Mover.Hours % 1 * 360);
}
