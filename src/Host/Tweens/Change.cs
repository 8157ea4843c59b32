using System.Numerics;

namespace Host;

/// <summary>
/// Changes up to four numbers of a thing evenly. The goal is a value, or (relative) the way from where it started.
/// </summary>
sealed class Change<T>(
    T thing, Func<T, Vector4> read, Action<T, Vector4> write, Vector4 goal, float seconds, bool relative = false)
    : Motion(seconds)
{
    Vector4 start;
    Vector4 way;

    protected override void Begin()
    {
        start = read(thing);
        way = relative ? goal : goal - start;
    }

    protected override void Apply(float progress) => write(thing, start + way * progress);
}
