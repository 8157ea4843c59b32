using Host;
using static Art.Pose;

namespace Art;

/// <summary>He has had a cold for a hundred years.</summary>
static class FrostBoilerMoves
{
    /// <summary>A snowball; one with a crack; the moment in which it bursts.</summary>
    public const string Ball = "ball";
    public const string Cracked = "cracked";
    public const string Burst = "burst";

    public const string Sneeze = "sneeze";
    public const string Sorry = "sorry";
    public const string Blow = "blow";
    public const string Melt = "melt";

    public static void AddTo(Rig rig)
    {
        BossMoves.AddTo(rig);
        AddEntrance(rig);
        AddPike(rig);
        AddFrost(rig);
        AddWeakness(rig);
        AddDefeat(rig);
    }

    /// <summary>A snowball rolls in, cracks, and he has been inside all the time.</summary>
    static void AddEntrance(Rig rig) => new Score(rig, "enter", 2)
        .Move("ball", (0, new(394, 0, 100)), (0.5f, new(-16, 0, -4)), (0.64f, Shift.None), (0.72f, Turn(-3)),
            (0.78f, Turn(3)), (0.86f, Turn(-4)), (0.92f, Turn(4)), (1, new(0, 0, 0, 1.05f, 1.03f)))
        .Move("shellLeft", (1, Shift.None), (1.24f, new(-250, -70, -70)), (1.46f, new(-330, 100, -120)),
            (1.6f, new(-350, 150, -130, 0.01f, 0.01f)))
        .Move("shellRight", (1, Shift.None), (1.24f, new(250, -70, 70)), (1.46f, new(330, 100, 120)),
            (1.6f, new(350, 150, 130, 0.01f, 0.01f)))
        .Move("body", (1, new(0, 12, 0, 1.06f, 0.86f)), (1.18f, new(0, -40, 0, 0.95f, 1.08f)),
            (1.36f, new(0, 10, 0, 1.05f, 0.94f)), (1.5f, Shift.None))
        .Move("nearFoot", (1, Shift.None), (1.18f, new(0, -34)), (1.34f, Shift.None))
        .Move("farFoot", (1, Shift.None), (1.18f, new(0, -34)), (1.34f, Shift.None))
        .Move("nearArm", (1, Turn(-50)), (1.2f, Turn(40)), (1.44f, Turn(-10)), (1.64f, Shift.None))
        .Move("farArm", (1, Turn(40)), (1.2f, Turn(-50)), (1.44f, Turn(8)), (1.64f, Shift.None))
        .Move("crest", (1.1f, Shift.None), (1.26f, new(0, -34, -5)), (1.42f, new(0, 6)), (1.54f, Shift.None))
        .End()
        .Mood(0, Ball)
        .Mood(0.7f, Cracked)
        .Mood(1, Burst)
        .Mood(1.6f, MonsterFace.Open);

    /// <summary>He swings his pike like a sword. The pike follows a little later.</summary>
    static void AddPike(Rig rig) => new Score(rig, "attack", 1.05f)
        .Move("body", (0, Shift.None), (0.36f, new(24, 0, 9)), (0.44f, new(26, 0, 10)),
            (0.56f, new(-40, 6, -12, 1.03f, 0.97f)),
            (0.72f, new(-34, 4, -8)), (1.05f, Shift.None))
        .Move("nearFoot", (0.42f, Shift.None), (0.56f, new(-38, 0)), (0.74f, new(-38, 0)), (1, Shift.None))
        .Move("nearArm", (0, Shift.None), (0.36f, new(14, -64, 46)), (0.44f, new(16, -72, 52)),
            (0.56f, new(-30, 0, -46)),
            (0.72f, new(-24, 2, -38)), (1.05f, Shift.None))
        .Move("pike", (0, Shift.None), (0.36f, Turn(-14)), (0.44f, Turn(24)), (0.56f, Turn(-34)), (0.66f, Turn(14)),
            (0.78f, Turn(-8)), (0.9f, Shift.None))
        .Move("farArm", (0, Shift.None), (0.4f, Turn(-20)), (0.56f, Turn(26)), (1, Shift.None))
        .Move("beard", (0.4f, Shift.None), (0.56f, Turn(12)), (0.72f, Turn(-6)), (0.9f, Shift.None))
        .Move("loose", (0.4f, Shift.None), (0.56f, Turn(14)), (0.72f, Turn(-7)), (0.9f, Shift.None))
        .Move("crest", (0.4f, Shift.None), (0.54f, new(10, -14, 6)), (0.74f, new(-4, 4, -3)), (0.92f, Shift.None))
        .End()
        .Mood(0.44f, MonsterFace.Roar)
        .Mood(0.72f, MonsterFace.Open)
        .Event(0.55f, Fires);

    /// <summary>He blows, and the road glitters.</summary>
    static void AddFrost(Rig rig) => new Score(rig, "shoot", 1.25f)
        .Move("body", (0, Shift.None), (0.42f, new(16, -4, 8, 1.1f, 1.04f)), (0.54f, new(-20, 4, -9, 0.97f, 0.98f)),
            (0.86f, new(-16, 4, -7, 0.98f, 0.98f)), (1.25f, Shift.None))
        .Move("nearArm", (0, Shift.None), (0.42f, Turn(-14)), (0.54f, Turn(20)), (0.86f, Turn(16)), (1.2f, Shift.None))
        .Move("farArm", (0, Shift.None), (0.42f, Turn(16)), (0.54f, Turn(-20)), (0.86f, Turn(-16)), (1.2f, Shift.None))
        .Move("beard", (0.42f, Shift.None), (0.56f, Turn(26)), (0.66f, Turn(18)), (0.76f, Turn(26)), (1, Shift.None))
        .Move("loose", (0.42f, Shift.None), (0.56f, Turn(34)), (0.66f, Turn(24)), (0.76f, Turn(34)), (1, Shift.None))
        .Move("breath", (0.5f, new(0, 0, 0, 0.3f, 0.5f)), (0.62f, new(0, 0, 3, 1.1f, 1.1f)),
            (0.74f, new(0, 0, -3, 1, 0.9f)),
            (0.88f, new(-70, 0, 0, 0.5f, 0.2f)), (0.92f, Gone))
        .Move("glitter", (0.54f, new(40, 0, 0, 0.1f, 0.3f)), (0.72f, new(0, 0, 0, 1.1f, 1.3f)),
            (0.84f, new(0, 0, 0, 1.1f, 0.8f)),
            (0.98f, new(0, 0, 0, 1.15f, 1.3f)), (1.12f, new(0, 0, 0, 1.1f, 0.02f)))
        .End()
        .Mood(0.5f, Blow)
        .Mood(1.12f, MonsterFace.Open)
        .Event(0.56f, Fires);

    /// <summary>A sneeze in three parts. Half of the beard breaks off, and grows again.</summary>
    static void AddWeakness(Rig rig) => new Score(rig, "weak", 1.7f)
        .Move("body", (0, new(10, 2, 8, 1.03f, 1.02f)), (0.12f, new(16, 0, 12, 1.05f, 1.04f)),
            (0.22f, new(-30, 14, -16, 1.02f, 0.92f)), (0.5f, new(-14, 12, -8, 1.03f, 0.94f)),
            (1.1f, new(0, 10, -2, 1.03f, 0.95f)), (1.7f, new(10, 2, 8, 1.03f, 1.02f)))
        .Move("nose", (0, new(0, 0, 20, 1.2f, 1)), (0.12f, new(0, 0, 34, 1.3f, 1.1f)), (0.22f, new(0, 0, -20, 1, 1.3f)),
            (0.5f, Shift.None), (1.7f, new(0, 0, 20, 1.2f, 1)))
        .Move("loose", (0.18f, Turn(10)), (0.3f, new(-110, 30, 60)), (0.46f, new(-150, 170, 100)),
            (0.56f, new(-150, 176, 96)),
            (0.74f, new(-150, 190, 96, 0.8f, 0.02f)), (0.76f, Gone), (1.2f, new(0, 0, 0, 0.9f, 0.4f)),
            (1.36f, new(0, 0, 0, 1.04f, 1.12f)), (1.5f, Shift.None))
        .Move("beard", (0.12f, Turn(-6)), (0.22f, Turn(20)), (0.4f, Turn(-6)), (0.6f, Shift.None), (1.7f, Turn(-6)))
        .Move("crest", (0, new(4, 4, 5)), (0.14f, new(6, 2, 7)), (0.26f, new(-20, -40, -14)), (0.44f, new(-6, 8, -5)),
            (1.7f, new(4, 4, 5)))
        .Move("nearArm", (0, Turn(-16)), (0.22f, Turn(26)), (0.5f, Turn(-10)), (1.7f, Turn(-16)))
        .Move("farArm", (0, Turn(14)), (0.22f, Turn(-30)), (0.5f, Turn(10)), (1.7f, Turn(14)))
        .End()
        .Mood(0, Sneeze)
        .Mood(0.5f, Sorry)
        .Mood(1.4f, Sneeze);

    /// <summary>He melts into a puddle. The pike finds that it can swim.</summary>
    static void AddDefeat(Rig rig) => new Score(rig, "die", 2.2f)
        .Move("body", (0, Shift.None), (0.14f, new(6, 0, 4, 0.96f, 1.04f)), (0.4f, new(0, 8, -3, 1.06f, 0.86f)),
            (0.6f, new(4, 18, 2, 1.12f, 0.66f)), (0.9f, new(0, 28, -1, 1.24f, 0.32f)),
            (1.2f, new(0, 34, 0, 1.3f, 0.1f)),
            (1.34f, Gone))
        .Move("nearFoot", (0.3f, Shift.None), (0.8f, new(-20, 0, 0, 1.1f, 0.2f)), (1, Gone))
        .Move("farFoot", (0.3f, Shift.None), (0.8f, new(20, 0, 0, 1.1f, 0.2f)), (1, Gone))
        .Move("nearArm", (0.1f, Shift.None), (0.5f, new(0, 30, -40, 0.9f, 0.8f)), (0.9f, new(20, 60, -60, 0.3f, 0.5f)))
        .Move("farArm", (0.1f, Shift.None), (0.5f, new(0, 30, 30, 0.9f, 0.8f)), (0.9f, new(-20, 60, 50, 0.3f, 0.5f)))
        .Move("puddle", (0.2f, new(0, 0, 0, 0.1f, 0.1f)), (0.7f, new(0, 0, 0, 0.8f, 0.9f)),
            (1.2f, new(0, 0, 0, 1.16f, 1.2f)),
            (1.36f, new(0, 0, 0, 1.1f, 1)))
        .Move("swimmer", (0.3f, Shift.None), (0.5f, new(10, 40, 14)), (0.74f, new(30, -60, 50)), (1, new(70, 110, 96)),
            (1.2f, new(110, 128, 84)), (1.4f, new(190, 122, 100)), (1.6f, new(280, 130, 84)),
            (1.8f, new(380, 122, 100)),
            (2.2f, new(600, 128, 90)))
        .End()
        .Mood(0, Melt);
}
