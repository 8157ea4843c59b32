using Host;
using static Art.Pose;

namespace Art;

/// <summary>Rocks from foot to foot.</summary>
static class Waddle
{
    /// <summary>Of an attack, and the moment in which it hits.</summary>
    public const float Length = 0.62f;
    public const float Hit = 0.31f;

    public static void AddTo(Rig rig)
    {
        Reactions.AddTo(rig);

        rig.Breathe(1.2f, new Pose
        {
            Body = new(0, 1, 0, 1.03f, 0.96f),
            Face = new(-1, 2),
            Crest = Turn(3),
            NearArm = Turn(-7),
            FarArm = Turn(7),
        });

        var near = new Pose
        {
            Body = new(-2, -2, -7),
            Face = new(-2, 0),
            Crest = Turn(6),
            NearArm = Turn(14),
            FarArm = Turn(12),
            NearFoot = new(-8, 0),
            FarFoot = new(8, -13, -14),
        };
        var far = new Pose
        {
            Body = new(2, -2, 6),
            Face = new(-2, 0),
            Crest = Turn(-6),
            NearArm = Turn(-12),
            FarArm = Turn(-14),
            NearFoot = new(6, -13, -14),
            FarFoot = new(-8, 0),
        };
        rig.Clip("move", 0.56f)
            .Key(0, near)
            .Key(0.14f, new Pose { Body = new(0, -7, 0, 0.98f, 1.03f), NearFoot = new(0, -2), FarFoot = new(-4, -8) })
            .Key(0.28f, far)
            .Key(0.42f, new Pose { Body = new(0, -7, 0, 0.98f, 1.03f), NearFoot = new(-4, -8), FarFoot = new(0, -2) })
            .Key(0.56f, near);
    }
}
