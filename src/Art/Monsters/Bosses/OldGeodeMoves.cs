using Host;
using static Art.Pose;

namespace Art;

/// <summary>It takes him a while to get going, and longer to stop.</summary>
static class OldGeodeMoves
{
    public const string Asleep = "asleep";
    public const string Grow = "grow";

    /// <summary>The crack is open, and one sees what beats in him.</summary>
    public const string Beat = "beat";
    public const string Egg = "egg";

    /// <summary>Crystals that come out of the ground, the nearest first.</summary>
    public const int Grown = 4;

    public static float ShardAt(int shard) => -196 - shard * 66;

    public static void AddTo(Rig rig)
    {
        BossMoves.AddTo(rig);
        AddEntrance(rig);
        AddFists(rig);
        AddCrystals(rig);
        AddWeakness(rig);
        AddDefeat(rig);
    }

    /// <summary>A bird sits on a rock. The rock stands up.</summary>
    static void AddEntrance(Rig rig) => new Score(rig, "enter", 2.1f)
        .Move("rock", (0.5f, Shift.None), (0.56f, Turn(-1)), (0.62f, Turn(1)), (0.68f, Turn(-1.5f)),
            (0.74f, Turn(1.5f)), (0.8f, Turn(-2)), (0.86f, new(0, 0, 0, 1.06f, 0.9f)))
        .Move("bird", (0.2f, Shift.None), (0.26f, Turn(-14)), (0.34f, Shift.None), (0.5f, Shift.None),
            (0.6f, new(0, -30, -10)), (0.72f, new(70, -120, -30)), (0.88f, new(260, -300, -20)))
        .Move("body", (0.86f, new(0, 70, 0, 1.1f, 0.6f)), (1.2f, new(0, -20, 3, 0.97f, 1.06f)),
            (1.4f, new(0, 10, -2, 1.04f, 0.94f)), (1.6f, new(0, -2, 0, 0.99f, 1.01f)), (1.8f, Shift.None))
        .Move("nearArm", (0.86f, new(60, 60, -60, 0.8f, 0.7f)), (1.14f, Turn(70)), (1.34f, Turn(-6)),
            (1.5f, Shift.None))
        .Move("fist", (0.86f, Turn(-40)), (1.16f, Turn(-30)), (1.34f, Turn(6)), (1.5f, Shift.None))
        .Move("farArm", (0.86f, new(-60, 60, 60, 0.8f, 0.7f)), (1.24f, Turn(-70)), (1.44f, Turn(6)), (1.6f, Shift.None))
        .Move("otherFist", (0.86f, Turn(40)), (1.26f, Turn(30)), (1.44f, Turn(-6)), (1.6f, Shift.None))
        .Move("face", (0.86f, new(40, 60, 0, 0.8f, 0.8f)), (1.2f, new(10, 20, 6)), (1.44f, new(-10, 4, -5)),
            (1.6f, Shift.None))
        .Move("crest", (1.3f, new(0, 60, 0, 0.7f, 0.1f)), (1.5f, new(0, -8, 0, 1.06f, 1.2f)),
            (1.66f, new(0, 0, 0, 0.98f, 0.94f)), (1.8f, Shift.None))
        .Move("nearFoot", (0.86f, new(0, 0, 0, 0.8f, 0.3f)), (1.1f, Shift.None))
        .Move("farFoot", (0.86f, new(0, 0, 0, 0.8f, 0.3f)), (1.1f, Shift.None))
        .End()
        .Mood(0, Asleep)
        .Mood(0.86f, MonsterFace.Open);

    /// <summary>Both fists go up. One would have been enough.</summary>
    static void AddFists(Rig rig) => new Score(rig, "attack", 1.25f)
        .Move("body", (0, Shift.None), (0.4f, new(30, -12, 13, 0.98f, 1.04f)), (0.52f, new(34, -14, 15, 0.98f, 1.05f)),
            (0.66f, new(-40, 14, -12, 1.06f, 0.92f)), (0.86f, new(-34, 10, -8, 1.03f, 0.96f)), (1.25f, Shift.None))
        .Move("nearArm", (0, Shift.None), (0.4f, new(0, -20, 112)), (0.52f, new(0, -24, 120)),
            (0.66f, new(-20, 10, 20)), (0.86f, new(-16, 4, 14)), (1.2f, Shift.None))
        .Move("fist", (0, Shift.None), (0.4f, Turn(-24)), (0.52f, Turn(-44)), (0.66f, Turn(4)), (1.2f, Shift.None))
        .Move("farArm", (0, Shift.None), (0.4f, new(-40, -30, -128)), (0.52f, new(-50, -34, -138)),
            (0.66f, new(-60, 20, 6)), (0.86f, new(-40, 10, 4)), (1.2f, Shift.None))
        .Move("otherFist", (0, Shift.None), (0.4f, Turn(20)), (0.52f, Turn(40)), (0.66f, Shift.None))
        .Move("crest", (0.5f, Shift.None), (0.68f, new(0, -16, -5, 1, 1.06f)), (0.84f, new(0, 4, 3)), (1, Shift.None))
        .Move("jaw", (0.3f, Shift.None), (0.5f, new(0, 18, -6)), (0.7f, new(0, 18, -6)), (0.9f, Shift.None))
        .Move("nearFoot", (0.5f, Shift.None), (0.66f, new(-30, 0)), (0.9f, new(-30, 0)), (1.15f, Shift.None))
        .End()
        .Event(0.65f, Fires);

    /// <summary>He strikes the ground, and the ground answers further and further away.</summary>
    static void AddCrystals(Rig rig)
    {
        var score = new Score(rig, "shoot", 1.35f)
            .Move("body", (0, Shift.None), (0.3f, new(16, -6, 7)), (0.42f, new(-20, 10, -8, 1.04f, 0.95f)),
                (0.9f, new(-14, 6, -5)), (1.35f, Shift.None))
            .Move("nearArm", (0, Shift.None), (0.3f, new(0, -50, 44)), (0.42f, new(-10, 8, 6)), (0.9f, new(-8, 4, 4)),
                (1.35f, Shift.None))
            .Move("fist", (0, Shift.None), (0.3f, Turn(-20)), (0.42f, Shift.None))
            .Move("jaw", (0.3f, Shift.None), (0.44f, new(0, 14, -5)), (0.8f, new(0, 12, -4)), (1, Shift.None))
            .Move("crest", (0.4f, Shift.None), (0.5f, new(0, 0, 0, 0.94f, 0.7f)), (0.9f, new(0, 0, 0, 0.96f, 0.76f)),
                (1.14f, new(0, 0, 0, 1.02f, 1.1f)), (1.3f, Shift.None));
        for (int i = 0; i < Grown; i++)
        {
            float at = 0.42f + i * 0.07f;
            score.Move($"shard{i}", (at, Gone), (at + 0.02f, new(0, 0, 0, 0.8f, 0.1f)),
                (at + 0.09f, new(0, 0, 0, 1.05f, 1.25f)), (at + 0.16f, Shift.None), (1, Shift.None),
                (1.16f, new(0, 0, 0, 0.8f, 0.04f)), (1.18f, Gone));
        }
        score.End()
            .Mood(0.42f, Grow)
            .Mood(1.2f, MonsterFace.Open)
            .Event(0.58f, Fires);
    }

    /// <summary>The crack has opened. What beats in there is warm, and looks out.</summary>
    static void AddWeakness(Rig rig) => new Score(rig, "weak", 1.2f)
        .Move("body", (0, new(4, 14, 5, 1.03f, 0.95f)), (0.12f, new(4, 12, 5, 1.06f, 0.96f)),
            (0.3f, new(4, 14, 5, 1.03f, 0.95f)), (0.42f, new(4, 12, 5, 1.05f, 0.96f)),
            (0.6f, new(2, 18, 4, 1.02f, 0.93f)), (1.2f, new(4, 14, 5, 1.03f, 0.95f)))
        .Move("heart", (0, Shift.None), (0.12f, new(0, 0, 0, 1.4f, 1.4f)), (0.3f, Shift.None),
            (0.42f, new(0, 0, 0, 1.3f, 1.3f)), (0.6f, Shift.None), (0.8f, new(-7, 0)), (1, new(7, 0)),
            (1.2f, Shift.None))
        .Move("face", (0, new(14, 10, 14)), (0.6f, new(18, 12, 18)), (1.2f, new(14, 10, 14)))
        .Move("jaw", (0, new(0, 10, 6)))
        .Move("nearArm", (0, Turn(-6)), (0.6f, Turn(-9)), (1.2f, Turn(-6)))
        .Move("farArm", (0, Turn(4)), (0.6f, Turn(8)), (1.2f, Turn(4)))
        .Move("crest", (0, new(0, 10, 0, 0.96f, 0.8f)), (0.6f, new(0, 10, 0, 0.96f, 0.74f)),
            (1.2f, new(0, 10, 0, 0.96f, 0.8f)))
        .End()
        .Mood(0, Beat);

    /// <summary>He breaks like an egg. Somebody as high as a hand looks out, and runs.</summary>
    static void AddDefeat(Rig rig)
    {
        const float Breaks = 0.56f;
        var inside = new Shift(0, -60);
        new Score(rig, "die", 2.2f)
            .Move("body", (0, Shift.None), (0.1f, Turn(4)), (0.18f, Turn(-4)), (0.26f, Turn(4)), (0.34f, Turn(-4)),
                (0.42f, Turn(5)), (Breaks, new(0, 40, 0, 1.08f, 0.9f)))
            .Move("heart", (0.1f, Shift.None), (0.3f, new(0, 0, 0, 1.3f, 1.3f)), (Breaks, new(0, 0, 0, 1.9f, 1.9f)))
            .Move("nearArm", (0.2f, Shift.None), (Breaks, Turn(-20)))
            .Move("farArm", (0.2f, Shift.None), (Breaks, Turn(20)))
            .Move("bowl", (Breaks, new(0, 40)), (0.66f, new(0, 62, -4)), (0.76f, new(0, 62, 3)), (0.86f, new(0, 62)),
                (1.3f, new(0, 62)), (1.4f, new(0, 62, 6)), (1.54f, new(0, 62, -3)), (1.66f, new(0, 62)))
            .Move("cap", (Breaks, new(0, 40)), (0.68f, new(20, -40, 12)), (0.9f, new(150, 50, 96)),
                (0.98f, new(166, 26, 110)), (1.08f, new(172, 50, 122)), (1.2f, new(176, 48, 118)))
            .WalkOff("baby", "babyNear", "babyFar", 1.54f, (0.8f, inside), (0.92f, new(0, -126)), (1, new(0, -114)),
                (1.08f, new(-4, -114, -10)), (1.2f, new(-4, -114, -10)), (1.26f, new(4, -114, 10, -1, 1)),
                (1.34f, new(4, -108, 0, -1, 0.9f)),
                (1.44f, new(90, -170, 20, -1, 1.1f)), (1.53f, new(150, 0, 0, -1, 0.9f)))
            .End()
            .Mood(0, Beat)
            .Mood(Breaks, Egg);
    }
}
