using Host;
using static Art.Pose;

namespace Art;

/// <summary>Rocks from foot to foot; its attack is a swing with the near arm, or a butt with the head.</summary>
static class Waddle
{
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

        rig.Clip("attack", 0.62f)
            .Key(0, Rest)
            .Key(0.22f, new Pose
            {
                Body = new(12, 0, 12, 1.04f, 0.95f),
                Face = new(3, 0),
                Crest = Turn(12),
                NearArm = Turn(86),
                FarArm = Turn(-20),
                NearFoot = new(8, -4, 10),
            })
            .Key(0.32f, new Pose
            {
                Body = new(-36, -6, -19, 0.96f, 1.06f),
                Face = new(-8, 2),
                Crest = Turn(-18),
                NearArm = Turn(-40),
                FarArm = Turn(26),
                NearFoot = new(-34, 0),
                FarFoot = new(-12, -8, -20),
            })
            .Key(0.42f, new Pose
            {
                Body = new(-32, 0, -12, 1.04f, 0.96f),
                Face = new(-5, 2),
                Crest = Turn(8),
                NearArm = Turn(-30),
                FarArm = Turn(14),
                NearFoot = new(-34, 0),
                FarFoot = new(-12, 0),
            })
            .Key(0.62f, Rest)
            .Strike(0.31f);
    }
}
