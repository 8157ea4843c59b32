using Host;
using static Art.Pose;

namespace Art;

/// <summary>Gathers itself, leaps and lands flat.</summary>
static class Hop
{
    /// <summary>Of an attack, and the moment in which it hits.</summary>
    public const float Length = 0.7f;
    public const float Hit = 0.39f;

    public static void AddTo(Rig rig)
    {
        Reactions.AddTo(rig);
        var crouch = new Pose
        {
            Body = new(0, 0, 0, 1.13f, 0.84f),
            Face = new(0, 4),
            Crest = Turn(4),
            NearArm = Turn(-10),
            FarArm = Turn(10),
        };

        rig.Breathe(1.1f, new Pose
        {
            Body = new(0, 0, 0, 1.05f, 0.94f),
            Face = new(-1, 2),
            Crest = Turn(3),
            NearArm = Turn(-5),
            FarArm = Turn(5),
        });

        rig.Clip("move", 0.62f)
            .Key(0, crouch)
            .Key(0.12f, new Pose
            {
                Body = new(0, -16, -5, 0.9f, 1.14f),
                Face = new(-3, -3),
                Crest = Turn(-10),
                NearArm = Turn(24),
                FarArm = Turn(-24),
            })
            .Key(0.32f, new Pose
            {
                Body = new(0, -38, -2, 0.98f, 1.03f),
                Face = new(-3, 0),
                NearArm = Turn(30),
                FarArm = Turn(-30),
            })
            .Key(0.5f, new Pose
            {
                Body = new(0, -4, 2, 0.92f, 1.1f),
                Face = new(-2, 2),
                Crest = Turn(12),
                NearArm = Turn(34),
                FarArm = Turn(-34),
            })
            .Key(0.62f, crouch);
    }
}
