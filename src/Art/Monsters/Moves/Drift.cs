using Host;
using static Art.Pose;

namespace Art;

/// <summary>Sways like mist.</summary>
static class Drift
{
    public static void AddTo(Rig rig)
    {
        Reactions.AddTo(rig);

        rig.Clip("idle", 1.8f)
            .Key(0, new Pose { Body = new(0, 0, -2) })
            .Key(0.45f, new Pose
            {
                Body = new(3, -7, 1, 0.98f, 1.03f),
                Face = new(-1, 1),
                Crest = Turn(-4),
                NearArm = Turn(12),
                FarArm = Turn(-12),
            })
            .Key(0.9f, new Pose { Body = new(0, -9, 3), NearArm = Turn(4), FarArm = Turn(-4) })
            .Key(1.35f, new Pose
            {
                Body = new(-3, -4, 0, 1.02f, 0.98f),
                Face = new(-1, 1),
                Crest = Turn(4),
                NearArm = Turn(-8),
                FarArm = Turn(8),
            })
            .Key(1.8f, new Pose { Body = new(0, 0, -2) });

        rig.Clip("move", 1)
            .Key(0, new Pose
            {
                Body = new(0, -4, -12, 1.04f, 0.98f),
                Face = new(-4, 1),
                NearArm = Turn(20),
                FarArm = Turn(20),
            })
            .Key(0.5f, new Pose
            {
                Body = new(0, -14, -9, 0.98f, 1.04f),
                Face = new(-4, 0),
                Crest = Turn(8),
                NearArm = Turn(6),
                FarArm = Turn(6),
            })
            .Key(1, new Pose
            {
                Body = new(0, -4, -12, 1.04f, 0.98f),
                Face = new(-4, 1),
                NearArm = Turn(20),
                FarArm = Turn(20),
            });
    }
}
