using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>A scroll view that a quick stroke throws on, at twice the stroke's speed.</summary>
public class AutoVelocityScrollRect : Scroll
{
    /// <summary>Units that a finger has to go in its last frame for a throw.</summary>
    const float dragLimit = 10;

    /// <summary>Seconds for which a finger may rest before it lets go.</summary>
    const double Rest = 0.05;

    Vector2 finger;
    float moved;
    double movedAt;

    Vector2 strokeStart;
    double strokeTime;
    int strokeWay;

    int Axis => Horizontal ? 0 : 1;

    public override void BeginDrag(Pointer pointer)
    {
        base.BeginDrag(pointer);
        finger = Place(pointer);
        strokeWay = 0;
    }

    /// <summary>A stroke begins anew where the finger turns back.</summary>
    public override void Drag(Pointer pointer)
    {
        var now = Place(pointer);
        float way = (now - finger)[Axis];
        finger = now;
        if (movedAt != Stage.Time)
            moved = 0;              // a fast mouse tells of many small ways in a frame
        moved += way;
        movedAt = Stage.Time;
        if (way != 0 && MathF.Sign(way) != strokeWay)
        {
            strokeWay = MathF.Sign(way);
            strokeStart = now;
            strokeTime = Stage.Time;
        }
        base.Drag(pointer);
    }

    public override void EndDrag(Pointer pointer)
    {
        double seconds = Stage.Time - strokeTime;
        if (MathF.Abs(moved) >= dragLimit && Stage.Time - movedAt < Rest && seconds > 0)
            Velocity = 2 * (Place(pointer) - strokeStart) / (float)seconds;
        moved = 0;
        base.EndDrag(pointer);
    }

    Vector2 Place(Pointer pointer) => Content.Parent!.ToLocal(pointer.World);
}
