namespace Host;

/// <summary>Where something stands along one axis: left or top, in the middle, right or bottom.</summary>
public enum Side
{
    Start,
    Middle,
    End,
}

public static class SideExtensions
{
    /// <summary>The part of a spare length that comes before what stands in it.</summary>
    public static float Before(this Side side, float spare) => side switch
    {
        Side.Start => 0,
        Side.Middle => spare / 2,
        _ => spare,
    };
}
