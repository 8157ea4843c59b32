using System.Numerics;

namespace Host;

/// <summary>
/// Two bones between a joint and a goal, such as shoulder and grip: the elbow is found in every frame, so that
/// one set of clips serves every weapon and build.
/// </summary>
sealed record Reach(
    int From, Vector2 FromPoint, int To, Vector2 ToPoint, float UpperLength, float LowerLength, bool BendsClockwise)
{
    /// <summary>A limb never gets quite straight; else its joint would flicker between both sides.</summary>
    const float Slack = 0.5f;

    public void Solve(ReadOnlySpan<Matrix3x2> bones, out Matrix3x2 upper, out Matrix3x2 lower)
    {
        var start = Vector2.Transform(FromPoint, bones[From]);
        var goal = Vector2.Transform(ToPoint, bones[To]);
        var way = goal - start;
        float distance = Math.Max(way.Length(), 1);
        float stretch = Math.Max(1, distance / (UpperLength + LowerLength - Slack));
        float a = UpperLength * stretch;
        float b = LowerLength * stretch;
        float bend = MathF.Acos(Math.Clamp((a * a + distance * distance - b * b) / (2 * a * distance), -1, 1));
        float angle = MathF.Atan2(way.Y, way.X) + (BendsClockwise ? bend : -bend);
        var joint = start + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * a;
        upper = Limb(start, angle, stretch);
        lower = Limb(joint, MathF.Atan2(goal.Y - joint.Y, goal.X - joint.X), stretch);
    }

    static Matrix3x2 Limb(Vector2 at, float angle, float stretch)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Matrix3x2(cos * stretch, sin * stretch, -sin, cos, at.X, at.Y);
    }
}
