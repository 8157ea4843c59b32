namespace Host;

/// <summary>
/// A point of a <see cref="Curve"/>; the slopes are those with which the curve comes in and goes out.
/// </summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeIn = 0, float SlopeOut = 0);

/// <summary>A line drawn through keys, in the order of their times. As an ease it is '.Ease(curve.Evaluate)'.</summary>
public sealed class Curve(params ReadOnlySpan<CurveKey> keys)
{
    readonly CurveKey[] keys = keys.ToArray();

    public ReadOnlySpan<CurveKey> Keys => keys;

    /// <summary>Before the first key and after the last it stays level; without any it is 0.</summary>
    public float Evaluate(float time)
    {
        if (keys.Length == 0)
            return 0;
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Value;
        if (next == keys.Length)
            return keys[^1].Value;
        return Between(keys[next - 1], keys[next], time);
    }

    /// <summary>
    /// A cubic with the slopes of both keys; an infinite slope holds the first value until the next key.
    /// </summary>
    static float Between(in CurveKey from, in CurveKey to, float time)
    {
        if (!float.IsFinite(from.SlopeOut) || !float.IsFinite(to.SlopeIn))
            return from.Value;
        float span = to.Time - from.Time;
        float t = (time - from.Time) / span;
        float rest = 1 - t;
        float first = from.Value + t * (2 * from.Value + span * from.SlopeOut);
        float last = to.Value + rest * (2 * to.Value - span * to.SlopeIn);
        return rest * rest * first + t * t * last;
    }
}
