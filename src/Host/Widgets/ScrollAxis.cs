namespace Host;

/// <summary>Both ends of a content and of the opening before it, along one axis and in the opening's units.</summary>
readonly record struct ScrollAxis(float Low, float High, float ViewLow, float ViewHigh)
{
    const float Near = 0.01f;

    /// <summary>How much longer the content is.</summary>
    public float Hidden => High - Low - (ViewHigh - ViewLow);

    /// <summary>From 0 at the low end to 1; none when nothing is hidden.</summary>
    public float? Position => Hidden > Near ? (ViewLow - Low) / Hidden : null;

    /// <summary>The way to a position.</summary>
    public float To(float position) => ViewLow - position * Hidden - Low;

    /// <summary>
    /// The way back to the nearest place at which the content fills the opening, after it has gone some way on. One
    /// that fits rests at the side of its pivot.
    /// </summary>
    public float Back(float way, float pivot)
    {
        float spare = Math.Max(0, -Hidden);
        float low = Low + way - spare * pivot;
        float high = High + way + spare * (1 - pivot);
        float back = low > ViewLow ? ViewLow - low : high < ViewHigh ? ViewHigh - high : 0;
        return Math.Abs(back) < Near ? 0 : back;
    }
}
