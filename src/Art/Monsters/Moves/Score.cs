using Host;
using SkiaSharp;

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
        voices[joint] = Flip(places);
        return this;
    }

    /// <summary>Leaves its place at rest at the beginning, and is back there in the end.</summary>
    public Score Swing(string joint, params ReadOnlySpan<(float At, Shift Move)> places) =>
        Move(joint, [(0, Shift.None), .. places, (length, Shift.None)]);

    /// <summary>Leaves its place at rest, and doesn't come back.</summary>
    public Score Leave(string joint, params ReadOnlySpan<(float At, Shift Move)> places) =>
        Move(joint, [(0, Shift.None), .. places]);

    /// <summary>A way on which it turns and shrinks around another point, such as the middle of what rolls.</summary>
    /// <param name="middle">Beside the joint.</param>
    public Score Around(string joint, SKPoint middle, params ReadOnlySpan<(float At, Shift Move)> places)
    {
        const float Step = 30;
        places = Flip(places.ToArray());
        var way = new List<(float, Shift)> { (places[0].At, Turned(places[0].Move, middle)) };
        for (int i = 1; i < places.Length; i++)
        {
            var (from, to) = (places[i - 1], places[i]);
            int steps = 1 + (int)(MathF.Abs(to.Move.Angle - from.Move.Angle) / Step);
            for (int step = 1; step <= steps; step++)
            {
                float share = step / (float)steps;
                var move = Shift.Mix(from.Move, to.Move, Smooth(share));
                way.Add((from.At + (to.At - from.At) * share, Turned(move, middle)));
            }
        }
        return Move(joint, [.. way]);
    }

    /// <summary>Flies out of nothing in a bow, and lies where it lands.</summary>
    public Score Toss(string joint, float from, float until, float x, float y, float height, float turn = 0) => Move(
        joint, (from, Pose.Gone), (from + 0.02f, Shift.None),
        ((from + until) / 2, new(x * 0.55f, -height, turn * 0.5f)), (until, new(x, y, turn)));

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

    /// <param name="mood">Holds from the beginning.</param>
    public Movement End(string mood) => End().Mood(0, mood);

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
        return Shift.Mix(from.Move, to.Move, Smooth(share));
    }

    /// <summary>Whoever turns around is never seen from the edge: flat art would be a line there.</summary>
    static (float At, Shift Move)[] Flip((float At, Shift Move)[] places)
    {
        const float Narrow = 0.36f;
        const float Blink = 0.003f;
        var all = new List<(float, Shift)> { places[0] };
        for (int i = 1; i < places.Length; i++)
        {
            var (from, to) = (places[i - 1], places[i]);
            if (from.Move.Wide * to.Move.Wide < 0 && to.At - from.At > Blink * 3)
            {
                float at = (from.At + to.At) / 2;
                var half = Shift.Mix(from.Move, to.Move, 0.5f);
                all.Add((at - Blink, half with { Wide = from.Move.Wide * Narrow }));
                all.Add((at + Blink, half with { Wide = to.Move.Wide * Narrow }));
            }
            all.Add(to);
        }
        return [.. all];
    }

    static float Smooth(float share) => share * share * (3 - 2 * share);

    static Shift Turned(Shift move, SKPoint middle)
    {
        var (sin, cos) = MathF.SinCos(move.Angle * MathF.PI / 180);
        float x = middle.X * move.Wide;
        float y = middle.Y * move.High;
        return move with { X = move.X + middle.X - cos * x + sin * y, Y = move.Y + middle.Y - sin * x - cos * y };
    }
}
