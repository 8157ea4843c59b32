using Host;
using static Art.Pose;

namespace Art;

/// <summary>Runs on many quick legs.</summary>
static class Scuttle
{
    /// <summary>Of an attack, and the moment in which it hits.</summary>
    public const float Length = 0.6f;
    public const float Hit = 0.3f;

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
    }
}
