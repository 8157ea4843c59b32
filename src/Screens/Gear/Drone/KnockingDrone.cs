using Art;
using Host;

namespace Marrowfel.UI;

/// <summary>A drone outside that wants to come in: it knocks at the glass twice, and waits.</summary>
public sealed class KnockingDrone : Component
{
    const float Cycle = 2.4f;
    const float Knock = 0.28f;
    const int Knocks = 2;

    float time;

    public required Node Figure { get; init; }

    /// <summary>Where it touches the glass.</summary>
    public required Node Touch { get; init; }

    public static KnockingDrone In(Node view, float x, float y)
    {
        var place = view.Box(x, y, 0, 0, "drone");
        var figure = place.Effect(Drone.Make, 0, 0, 1.35f).Node;
        var touch = place.Picture("light", 0, -10, 330, 330).Node;
        touch.Alpha = 0;
        return place.Add(new KnockingDrone { Figure = figure, Touch = touch });
    }

    protected override void Update(float dt)
    {
        time = (time + dt) % Cycle;
        bool isKnocking = time < Knocks * Knock;
        float near = isKnocking ? MathF.Sin(time % Knock / Knock * MathF.PI) : 0;
        Figure.Scale = new(1 + 0.2f * near);
        Touch.Alpha = 0.6f * near * near;
    }
}
