using System.Numerics;

namespace Host;

/// <summary>Takes a node along a route and tells which points it has reached.</summary>
sealed class Walk : Motion
{
    readonly Node node;
    readonly Route planned;
    readonly Action<int>? reached;
    Route route;
    int last;

    public Walk(Node node, Route route, float seconds, Action<int>? reached) : base(seconds)
    {
        this.node = node;
        this.route = planned = route;
        this.reached = reached;
        Ease(Host.Ease.Linear);
    }

    protected override void Begin()
    {
        bool beginsHere = planned.Points.Length > 0 && Vector3.Distance(planned.Points[0], node.Position) < 1e-4f;
        route = beginsHere ? planned : planned.StartingFrom(node.Position);
        last = -1;
    }

    protected override void Reset()
    {
        base.Reset();
        last = -1;
    }

    protected override void Apply(float progress)
    {
        float way = progress * route.Length;
        node.Position = route.At(way);
        int now = route.PointAt(way);
        if (now < last)
            last = Returns ? now : -1;          // another round began
        int added = route.Points.Length - planned.Points.Length;
        while (last < now && Running)
            if (++last >= added)
                Stage.Guard((reached, Point: last - added), static told => told.reached?.Invoke(told.Point));
    }
}
