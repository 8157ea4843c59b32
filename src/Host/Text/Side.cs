namespace Host;

/// <summary>Where something stands along one axis: left or top, in the middle, right or bottom.</summary>
public enum Side
{
    Start,
    Middle,
    End,
}
