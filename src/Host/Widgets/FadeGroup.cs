namespace Host;

/// <summary>
/// Fades a whole branch as one picture, so that its parts don't shine through each other. While it is neither fully
/// shown nor hidden it costs a picture of its own; <see cref="Node.Alpha"/> is cheaper where nothing overlaps.
/// </summary>
public sealed class FadeGroup : Component
{
    /// <summary>Parts may stand anywhere; what lies outside the screen costs nothing.</summary>
    const float Anywhere = 10000;

    /// <summary>From 0, hidden, to 1, fully shown.</summary>
    public float Alpha = 1;

    /// <summary>What is painted next belongs to the group until the fade is popped. False when it is hidden.</summary>
    internal bool Begin(Painter painter)
    {
        if (!(Alpha > 0))
            return false;
        painter.PushFade(Node, Node.Area.Grow(Anywhere), Alpha);
        return true;
    }
}
