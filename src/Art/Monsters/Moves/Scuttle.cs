using Host;
using static Art.Pose;

namespace Art;

/// <summary>Runs on many quick legs; its attack is a pinch with the big claw.</summary>
static class Scuttle
{
    public static void AddTo(Rig rig)
    {
        Reactions.AddTo(rig);

        rig.Clip("idle", 1)
            .Key(0, Rest)
            .Key(0.25f, new Pose
            {
                Body = new(0, 2, 0, 1.02f, 0.97f),
                Crest = Turn(3),
                NearArm = Turn(10),
                FarArm = Turn(4),
            })
            .Key(0.5f, new Pose { Body = new(0, 0, 0), NearArm = Turn(0), FarArm = Turn(-10) })
            .Key(0.75f, new Pose
            {
                Body = new(0, 2, 0, 1.02f, 0.97f),
                Crest = Turn(-3),
                NearArm = Turn(8),
                FarArm = Turn(-4),
            })
            .Key(1, Rest);

        var near = new Pose
        {
            Body = new(0, -4, -3),
            Crest = Turn(5),
            NearArm = Turn(14),
            FarArm = Turn(-6),
            NearFoot = new(-8, 0, 5),
            FarFoot = new(7, -6, -5),
        };
        rig.Clip("move", 0.32f)
            .Key(0, near)
            .Key(0.16f, new Pose
            {
                Body = new(0, -4, 3),
                Crest = Turn(-5),
                NearArm = Turn(6),
                FarArm = Turn(-14),
                NearFoot = new(7, -6, 5),
                FarFoot = new(-8, 0, -5),
            })
            .Key(0.32f, near);

        rig.Clip("attack", 0.6f)
            .Key(0, Rest)
            .Key(0.2f, new Pose
            {
                Body = new(10, 2, 8),
                Face = new(3, 0),
                Crest = Turn(8),
                NearArm = new(-2, -24, 16),
                FarArm = Turn(-24),
            })
            .Key(0.3f, new Pose
            {
                Body = new(-34, -4, -9),
                Face = new(-6, 2),
                Crest = Turn(-12),
                NearArm = new(-34, 4, -22, 1.15f, 1.05f),
                FarArm = Turn(14),
                NearFoot = new(-28, 0),
                FarFoot = new(-14, 0),
            })
            .Key(0.38f, new Pose
            {
                Body = new(-30, 0, -5),
                Face = new(-4, 2),
                NearArm = new(-18, 0, -10),
                NearFoot = new(-28, 0),
                FarFoot = new(-14, 0),
            })
            .Key(0.6f, Rest)
            .Strike(0.3f);
    }
}
