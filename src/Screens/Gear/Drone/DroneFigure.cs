using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>The drone on a page. It hovers, and flies a loop when there is something to celebrate.</summary>
public sealed class DroneFigure : Component
{
    const float LoopTime = 0.9f;
    const float Radius = 46;

    Puppet figure = null!;
    Vector2 rest;
    float time = LoopTime;

    public static DroneFigure In(Node parent, float x, float y, float scale)
    {
        var place = parent.Box(x, y, 0, 0, "drone");
        var figure = place.Effect(Drone.Make, 0, 0, scale);
        return place.Add(new DroneFigure { rest = new(x, y), figure = figure });
    }

    /// <param name="growth">How far it has grown, from 1.</param>
    public void Show(int growth) => figure.Skin = Figure.SkinAt(Drone.Plain, growth);

    public void Loop() => time = time < LoopTime ? time : 0;

    protected override void Update(float dt)
    {
        if (time >= LoopTime)
            return;
        time = MathF.Min(time + dt, LoopTime);
        float part = Ease.InOutSine(time / LoopTime);
        var (sin, cos) = MathF.SinCos(part * MathF.Tau);
        Node.Anchored = rest + Radius * new Vector2(sin, 1 - cos);
        Node.Angle = part % 1 * 360;
    }
}
