using Host;

namespace Art;

/// <summary>
/// A clip in which every joint has times of its own: bones that fly together one after another, a hat that lags behind.
/// Joints that it doesn't name stay at rest.
/// </summary>
sealed class Score(Rig rig, string clip, float length)
{
    readonly Dictionary<string, (float At, Shift Move)[]> voices = [];

    /// <summary>A way that stops at each of its places. Before the first and after the last it stands still.</summary>
    public Score Move(string joint, params (float At, Shift Move)[] places)
    {
        voices[joint] = places;
        return this;
    }

    /// <summary>After all that was, short legs carry somebody off to the right until the clip is over.</summary>
    public Score WalkOff(
        string who, string nearLeg, string farLeg, float from, params ReadOnlySpan<(float At, Shift Move)> before)
    {
        const float Step = 0.13f;
        const float Stride = 44;
        var body = new List<(float, Shift)>(before.ToArray());
        var near = new List<(float, Shift)>();
        var far = new List<(float, Shift)>();
        float x = before[^1].Move.X;
        float side = 1;
        for (float at = from; at < length; at += Step)
        {
            body.Add((at, new(x, 0, 6 * side, -1, 1)));
            body.Add((at + Step / 2, new(x + Stride / 2, -9, 0, -1, 1)));
            near.Add((at, Pose.Turn(34 * side)));
            far.Add((at, Pose.Turn(-34 * side)));
            x += Stride;
            side = -side;
        }
        return Move(who, [.. body]).Move(nearLeg, [.. near]).Move(farLeg, [.. far]);
    }

    public Movement End()
    {
        var movement = rig.Clip(clip, length);
        var times = voices.Values.SelectMany(places => places).Select(place => place.At).Append(0).Append(length);
        foreach (float at in times.Distinct().Order())
            movement.Key(at, [.. voices.Select(voice => (voice.Key, Sample(voice.Value, at)))]);
        return movement;
    }

    static Shift Sample((float At, Shift Move)[] places, float at)
    {
        int next = Array.FindIndex(places, place => place.At > at);
        if (next <= 0)
            return places[next < 0 ? ^1 : 0].Move;
        var (from, to) = (places[next - 1], places[next]);
        float share = (at - from.At) / (to.At - from.At);
        return Shift.Mix(from.Move, to.Move, share * share * (3 - 2 * share));
    }
}
