using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>A piece of gear that rises out of its own light and flies to where it belongs.</summary>
public sealed class EquipGizmo : DropGizmo
{
    const string AniName = "guangxiao";
    const float RiseTime = 0.5f;
    const float RiseHeight = 100;
    const float FlyTime = 0.4f;

    public required Image equipView { get; init; }

    /// <summary>The light behind it.</summary>
    public required Puppet holoSkel { get; init; }

    /// <param name="from">In the world.</param>
    /// <param name="target">Where it lands.</param>
    public void Play(Sprite piece, Vector2 from, Node target, Action arrived)
    {
        var flight = Play(arrived);
        equipView.Sprite = piece;
        Node.WorldPosition = new(from, 0);
        holoSkel.Play(AniName);
        flight.Append(Node.MoveYTo(Node.Position.Y + RiseHeight, RiseTime).Ease(Ease.OutSine))
            .Append(Node.FlyTo(target.WorldPosition.AsVector2(), FlyTime).Ease(Ease.InSine));
    }

    protected override void TimeScaleChanged(float value)
    {
        base.TimeScaleChanged(value);
        holoSkel.Speed = value;
    }
}
