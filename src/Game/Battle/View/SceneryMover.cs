using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>Keeps a part that moves by itself at its place on a layer while that passes by.</summary>
sealed class SceneryMover : Component
{
    const float Beat = 3.4f;

    float time;

    public required Mover Mover { get; init; }
    public required SceneryLayer Layer { get; init; }

    protected override void LateUpdate(float dt)
    {
        time += dt;
        float x = Mover.X + Mover.Drift * time - Layer.Offset * Strip.Width;
        x -= MathF.Floor(x / Strip.Width) * Strip.Width;
        float bob = Mover.Bob * MathF.Abs(MathF.Sin(time * Beat));
        Node.Position = new Vector3(x - Strip.Width / 2, SceneryView.Edge - Mover.Y + bob, Node.Depth);
        Node.Angle = -Mover.Turn * time % 360;
    }
}
