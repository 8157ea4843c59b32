using Host;

namespace Marrowfel.UI;

/// <summary>Lets a reel look like a turning drum: its symbols bend away at the edges and blur at speed.</summary>
public sealed class ReelDrum : Component
{
    /// <summary>Units a second at which symbols begin to blur, and at which only streaks are left.</summary>
    const float Sharp = 1200;
    const float Blurred = 3800;

    IPageList list = null!;
    float before;
    float blur;

    /// <summary>Half the drum's thickness, as a part of the opening.</summary>
    public float Radius { get; init; } = 0.75f;

    protected override void Created() => list = Node.Need<IPageList>();

    protected override void LateUpdate(float dt)
    {
        if (list.m_MaxCount < 0)
            return;
        int axis = list.Vertical ? 1 : 0;
        float opening = Node.Size[axis];
        Measure(list.Content.Anchored[axis], opening, dt);
        float middle = list.Content.Parent!.Area.Middle[axis];
        foreach (var cell in list.Content.Children)
        {
            if (!cell.Active || cell.Get<ReelSymbol>() is not { } symbol)
                continue;
            float along = list.Content.Position[axis] + cell.Position[axis] + cell.Area.Middle[axis] - middle;
            symbol.Bend(along, opening * Radius, axis);
            symbol.Look(blur, list.Vertical);
        }
    }

    void Measure(float now, float opening, float dt)
    {
        float way = before - now;
        before = now;
        bool isJump = way < -opening;       // a reel that begins another round goes on as fast as before
        if (isJump || dt <= 0)
            return;
        float speed = MathF.Abs(way) / dt;
        blur = Math.Clamp((speed - Sharp) / (Blurred - Sharp), 0, 1);
    }
}
