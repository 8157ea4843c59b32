using System.Numerics;
using Host;

namespace Art;

/// <summary>
/// Writes clips for one rig. Cloth, tail and hair need no keys: they still hang the way they did a key before.
/// </summary>
sealed class HeroClips(Rig rig, float size, Drop? drop)
{
    /// <summary>Degrees a second.</summary>
    const float WheelSpeed = 600;

    /// <summary>
    /// The last pose is the first one; its neighbours stand outside of the clip too, so that it never stops.
    /// </summary>
    public Movement Loop(string name, float length, params ReadOnlySpan<(float At, HeroPose Pose)> keys) =>
        Write(name, length, [(keys[^2].At - length, keys[^2].Pose), .. keys, (keys[1].At + length, keys[1].Pose)]);

    public Movement Once(string name, float length, params ReadOnlySpan<(float At, HeroPose Pose)> keys) =>
        Write(name, length, keys);

    Movement Write(string name, float length, ReadOnlySpan<(float At, HeroPose Pose)> keys)
    {
        var clip = rig.Clip(name, length);
        var before = keys[0].Pose;
        foreach (var (at, pose) in keys)
        {
            Key(clip, at, pose, before);
            before = pose;
        }
        return clip;
    }

    void Key(Movement clip, float at, HeroPose pose, HeroPose before)
    {
        float fall = pose.Down - before.Down + (pose.Root.Y - before.Root.Y) * 0.5f;
        float bodyLag = before.Lean - pose.Lean + before.Root.Angle - pose.Root.Angle;
        float headLag = before.HeadAngle - pose.HeadAngle;
        (string Bone, Shift Move)[] moves =
        [
            ("root", Sized(pose.Root with { Wide = pose.Root.Wide * (1 + pose.Squash), High = 1 - pose.Squash })),
            ("hip", Sized(new Shift(0, pose.Down, pose.Lean))),
            ("head", new Shift(0, 0, pose.HeadAngle - pose.Lean)),
            ("cloth", new Shift(0, 0, Limit(bodyLag * 0.8f + fall * 1.6f + pose.Wind))),
            ("tail", new Shift(0, 0, Limit(bodyLag * 0.6f + fall * 1.2f + pose.Wind * 0.5f))),
            ("hair", new Shift(0, 0, Limit(headLag * 0.9f + fall * 1.4f + pose.Wind * 0.6f))),
            ("weapon", Sized(pose.Weapon with { Y = pose.Weapon.Y + pose.Down })),
            ("wheel", new Shift(0, 0, at * WheelSpeed)),
            ("nearFoot", Sized(pose.NearFoot)),
            ("farFoot", Sized(pose.FarFoot)),
        ];
        if (drop != null)
            moves = [.. moves, ("drop", pose.Drop is { } free ? Flying(free) : Worn(drop, moves))];
        clip.Key(at, moves);
    }

    /// <summary>What may be dropped moves as if it hung on the hip or the head.</summary>
    Shift Worn(Drop drop, (string Bone, Shift Move)[] moves)
    {
        var place = Matrix3x2.Identity;
        float angle = 0;
        for (int i = rig.Find(drop.IsOnHead ? "head" : "hip"); i >= 0; i = rig.Bones[i].Parent)
        {
            var bone = rig.Bones[i];
            var move = moves.First(move => move.Bone == bone.Name).Move;
            place *= (bone.Rest + move).Matrix;
            angle += move.Angle;
        }
        var at = Vector2.Transform(new Vector2(drop.X, drop.Y) * size, place) - rig.RestPoint("drop");
        return drop.IsHidden ? new Shift(at.X, at.Y, angle, 0, 0) : new Shift(at.X, at.Y, angle);
    }

    /// <param name="at">From the point on the ground where the hero stood.</param>
    Shift Flying(Shift at)
    {
        var rest = rig.RestPoint("drop");
        return at with { X = at.X * size - rest.X, Y = at.Y * size - rest.Y };
    }

    static float Limit(float degrees) => Math.Clamp(degrees, -24, 34);

    Shift Sized(Shift shift) => shift with { X = shift.X * size, Y = shift.Y * size };
}

static class HeroMoments
{
    /// <summary>The moment in which an attack fires or lands.</summary>
    const string Fires = "gongji";

    public static Movement Face(this Movement clip, float at, Expression expression) =>
        clip.Mood(at, expression.Mood());

    /// <summary>Fires at these times, with a face that means it.</summary>
    public static Movement Strikes(this Movement clip, params ReadOnlySpan<float> times)
    {
        foreach (float at in times)
        {
            clip.Event(at, Fires);
            clip.Face(at - 0.1f, Expression.Fierce);
        }
        return clip.Face(times[^1] + 0.2f, Expression.Rest);
    }
}
