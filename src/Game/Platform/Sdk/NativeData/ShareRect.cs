namespace OrvaneSDK;

/// <summary>Insets of a screen in whole pixels.</summary>
public readonly record struct ShareRectI(int Left, int Right, int Top, int Bottom)
{
    public ShareRectI(int size) : this(size, size, size, size)
    {
    }

    public override string ToString() => $"{{Left: {Left}, Right: {Right}, Top: {Top}, Bottom: {Bottom}}}";
}

/// <summary>Insets of a screen.</summary>
public readonly record struct ShareRectF(float Left, float Right, float Top, float Bottom)
{
    public ShareRectF(float size) : this(size, size, size, size)
    {
    }

    public override string ToString() => $"{{Left: {Left}, Right: {Right}, Top: {Top}, Bottom: {Bottom}}}";
}
