using Host;
using static Art.Pose;

namespace Art;

/// <summary>Eight arms, and he has never known what to do with more than one.</summary>
static class AdmiralUndertowMoves
{
    /// <summary>Only the mast is out of the water; the rest follows.</summary>
    public const string Fin = "fin";
    public const string Rise = "rise";

    public const string Shot = "shot";
    public const string Knot = "knot";
    public const string Sink = "sink";

    public static void AddTo(Rig rig)
    {
        BossMoves.AddTo(rig, lift: 0.5f);
        AddEntrance(rig);
        AddAnchor(rig);
        AddGun(rig);
        AddWeakness(rig);
        AddDefeat(rig);
    }

    /// <summary>A mast cuts through the road like the fin of a shark. There is somebody below it.</summary>
    static void AddEntrance(Rig rig) => new Score(rig, "enter", 2)
        .Move("fin", (0, new(400, 0, -4)), (0.3f, new(250, 0, -8)), (0.7f, new(-60, 0, -10)), (0.86f, new(0, 0, 8)),
            (0.98f, new(0, 0, 0, 1, 0.1f)))
        .Move("foam", (0, new(400, 0, 0, 0.3f, 0.5f)), (0.3f, new(250, 0, 0, 0.45f, 0.8f)),
            (0.7f, new(-60, 0, 0, 0.45f, 0.8f)), (0.84f, new(0, 0, 0, 0.6f, 1)), (0.98f, new(0, 0, 0, 1.2f, 2)),
            (1.2f, new(0, 0, 0, 1.3f, 1.6f)), (1.44f, new(0, 0, 0, 1.2f, 1)), (1.66f, new(0, 0, 0, 1.3f, 0.02f)))
        .Move("body", (0.98f, new(0, 30, 0, 0.6f, 0.2f)), (1.2f, new(0, -60, -3, 0.92f, 1.14f)),
            (1.4f, new(0, 14, 2, 1.08f, 0.9f)), (1.56f, new(0, -4, 0, 0.99f, 1.02f)), (1.7f, Shift.None))
        .Move("nearFoot", (0.98f, Gone), (1.2f, new(0, -60, 10)), (1.38f, Shift.None))
        .Move("farFoot", (0.98f, Gone), (1.2f, new(0, -60, -10)), (1.38f, Shift.None))
        .Move("crest", (1.2f, Shift.None), (1.34f, new(0, -50, 6)), (1.5f, new(0, 10, -3)), (1.66f, Shift.None))
        .Move("mast", (1.2f, Turn(10)), (1.44f, Turn(-14)), (1.62f, Turn(8)), (1.8f, Shift.None))
        .Move("nearArm", (0.98f, Turn(-40)), (1.24f, Turn(40)), (1.5f, Turn(-10)), (1.7f, Shift.None))
        .Move("farArm", (0.98f, Turn(40)), (1.24f, Turn(-40)), (1.5f, Turn(10)), (1.7f, Shift.None))
        .Move("lantern", (1.2f, Turn(-30)), (1.4f, Turn(40)), (1.6f, Turn(-24)), (1.8f, Turn(10)), (2, Shift.None))
        .End()
        .Mood(0, Fin)
        .Mood(0.98f, Rise)
        .Mood(1.66f, MonsterFace.Open);

    /// <summary>The anchor goes round over his head before it comes down.</summary>
    static void AddAnchor(Rig rig) => new Score(rig, "attack", 1.15f)
        .Move("body", (0, Shift.None), (0.3f, new(20, 0, 8)), (0.5f, new(28, -4, 10)),
            (0.64f, new(-40, 8, -12, 1.05f, 0.95f)), (0.82f, new(-34, 6, -8)), (1.15f, Shift.None))
        .Move("nearArm", (0, Shift.None), (0.3f, new(30, -60, 46)), (0.5f, new(34, -76, 56)), (0.64f, new(-16, 0, -40)),
            (0.82f, new(-12, 2, -32)), (1.15f, Shift.None))
        .Move("anchor", (0.1f, Shift.None), (0.5f, Turn(-290)), (0.64f, Turn(-420)), (0.74f, Turn(-400)),
            (0.84f, Turn(-414)), (1.1f, Turn(-360)))
        .Move("farArm", (0, Shift.None), (0.5f, Turn(-20)), (0.66f, Turn(24)), (1.1f, Shift.None))
        .Move("crest", (0.48f, Shift.None), (0.62f, new(16, -20, 8)), (0.78f, new(-10, 4, -7)), (1, Shift.None))
        .Move("mast", (0.3f, Turn(-5)), (0.6f, Turn(12)), (0.8f, Turn(-10)), (1, Shift.None))
        .Move("lantern", (0.3f, Turn(-10)), (0.66f, Turn(60)), (0.86f, Turn(-30)), (1.15f, Shift.None))
        .Move("nearFoot", (0.5f, Shift.None), (0.64f, new(-40, 0)), (0.84f, new(-40, 0)), (1.1f, Shift.None))
        .End()
        .Mood(0.5f, MonsterFace.Roar)
        .Mood(0.84f, MonsterFace.Open)
        .Event(0.63f, Fires);

    /// <summary>The gun on his head fires. He never gets used to it.</summary>
    static void AddGun(Rig rig) => new Score(rig, "shoot", 1.25f)
        .Move("gun", (0, Shift.None), (0.26f, new(40, 0)), (0.44f, new(-22, 0)), (0.54f, new(-22, 0)),
            (0.62f, new(50, 0)), (0.9f, Shift.None))
        .Move("body", (0, Shift.None), (0.42f, new(-14, 12, -5, 1.04f, 0.94f)), (0.54f, new(-14, 12, -5, 1.04f, 0.94f)),
            (0.64f, new(36, 4, 12, 0.98f, 1)), (0.84f, new(20, 2, 6)), (1.25f, Shift.None))
        .Move("crest", (0.54f, Shift.None), (0.66f, new(44, -26, 16)), (0.84f, new(34, 0, 10)),
            (0.98f, new(-8, -8, -4)), (1.1f, Shift.None))
        .Move("mast", (0.54f, Shift.None), (0.66f, Turn(-16)), (0.82f, Turn(14)), (1, Turn(-6)), (1.2f, Shift.None))
        .Move("lantern", (0.54f, Shift.None), (0.7f, Turn(-60)), (0.9f, Turn(36)), (1.1f, Turn(-14)),
            (1.25f, Shift.None))
        .Move("nearArm", (0, Shift.None), (0.42f, Turn(-16)), (0.66f, Turn(24)), (1.2f, Shift.None))
        .Move("farArm", (0, Shift.None), (0.42f, Turn(10)), (0.66f, Turn(-30)), (1.2f, Shift.None))
        .End()
        .Mood(0.54f, Shot)
        .Mood(0.7f, MonsterFace.Open)
        .Event(0.55f, Fires);

    /// <summary>He has tied his own arms in a knot, and pulls at both ends.</summary>
    static void AddWeakness(Rig rig) => new Score(rig, "weak", 1.4f)
        .Move("body", (0, new(-8, 10, -6, 1.04f, 0.95f)), (0.7f, new(10, 10, 6, 1.04f, 0.95f)),
            (1.4f, new(-8, 10, -6, 1.04f, 0.95f)))
        .Move("knot", (0, Turn(6)), (0.16f, new(0, -4, 8, 1.1f, 0.9f)), (0.32f, new(0, 0, 2, 0.96f, 1.04f)),
            (0.48f, new(0, -4, -2, 1.12f, 0.9f)), (0.7f, Turn(-6)), (0.86f, new(0, -4, -8, 1.1f, 0.9f)),
            (1.02f, new(0, 0, -2, 0.96f, 1.04f)), (1.18f, new(0, -4, 2, 1.12f, 0.9f)), (1.4f, Turn(6)))
        .Move("face", (0, new(-6, 4, -3)), (0.7f, new(8, 4, 3)), (1.4f, new(-6, 4, -3)))
        .Move("crest", (0, new(-16, 8, -9)), (0.7f, new(14, 8, 8)), (1.4f, new(-16, 8, -9)))
        .Move("lantern", (0, Turn(20)), (0.7f, Turn(-20)), (1.4f, Turn(20)))
        .Move("gun", (0, Turn(-22)))
        .End()
        .Mood(0, Knot);

    /// <summary>He goes under, his hat after him. Then an arm comes up with a white flag.</summary>
    static void AddDefeat(Rig rig) => new Score(rig, "die", 2.2f)
        .Move("body", (0, Shift.None), (0.12f, new(16, -6, 9)), (0.26f, new(-10, 6, -6, 1.06f, 0.9f)),
            (0.48f, new(0, 34, 0, 0.6f, 0.2f)))
        .Move("nearFoot", (0.2f, Shift.None), (0.46f, new(0, 0, 0, 1, 0.03f)))
        .Move("farFoot", (0.2f, Shift.None), (0.46f, new(0, 0, 0, 1, 0.03f)))
        .Move("foam", (0.1f, new(0, 0, 0, 0.1f, 0.1f)), (0.44f, new(0, 0, 0, 1.25f, 2)), (0.66f, new(0, 0, 0, 1.2f, 1)),
            (1.2f, new(0, 0, 0, 1.2f, 1.3f)), (1.4f, new(0, 0, 0, 1.15f, 0.9f)), (2.2f, new(0, 0, 0, 1.2f, 1)))
        .Move("wreck", (0.48f, Shift.None), (0.7f, Shift.None), (1.2f, new(0, 0, 0, 1, 0.02f)))
        .Move("hull", (0.48f, new(0, -30)), (0.58f, new(0, 14, 4)), (0.7f, new(0, 4, -6)), (0.9f, new(30, 20, -26)),
            (1.2f, new(50, 30, -60)))
        .Move("flag", (1.16f, new(0, 0, 0, 0.8f, 0.01f)), (1.36f, new(0, 0, -10, 0.96f, 1.1f)), (1.52f, Turn(20)),
            (1.7f, Turn(-16)), (1.88f, Turn(20)), (2.06f, Turn(-14)), (2.2f, Turn(6)))
        .End()
        .Mood(0, MonsterFace.Roar)
        .Mood(0.2f, Rise)
        .Mood(0.48f, Sink);
}
