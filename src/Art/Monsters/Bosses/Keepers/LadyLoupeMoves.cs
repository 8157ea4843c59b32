using Host;
using static Art.Pose;

namespace Art;

/// <summary>She sees everything, as long as it glitters.</summary>
static class LadyLoupeMoves
{
    public static void AddTo(Rig rig)
    {
        BossMoves.AddTo(rig, lift: 0.4f);
        AddIdle(rig);
        AddEntrance(rig);
        AddPeck(rig);
        AddStones(rig);
        AddWeakness(rig);
        AddDefeat(rig);
    }

    /// <summary>Birds hold their head still, and then they don't.</summary>
    static void AddIdle(Rig rig) => new Score(rig, "idle", 3)
        .Move("body", (0, Shift.None), (0.75f, new(0, 3, 0, 1.01f, 0.98f)), (1.5f, Shift.None),
            (2.25f, new(0, 3, 0, 1.01f, 0.98f)), (3, Shift.None))
        .Move("face", (0.6f, Shift.None), (0.68f, new(0, 0, -9)), (1.3f, Turn(-9)), (1.38f, new(6, 0, 7)),
            (2.1f, Turn(7)), (2.18f, Shift.None))
        .Move("plume", (0.6f, Shift.None), (0.72f, Turn(12)), (0.9f, Shift.None), (1.3f, Shift.None),
            (1.44f, Turn(-12)), (1.6f, Shift.None))
        .Move("loupe", (1.3f, Shift.None), (1.44f, new(0, 0, 0, 1.14f, 1.14f)), (2.1f, new(0, 0, 0, 1.1f, 1.1f)),
            (2.24f, Shift.None))
        .Move("farArm", (0, Turn(-3)), (1, Turn(5)), (2, Turn(-4)), (3, Turn(-3)))
        .Move("fire", (0, Shift.None), (0.7f, new(0, 0, 0, 1.2f, 1.2f)), (1.4f, new(0, 0, 0, 0.9f, 0.9f)),
            (2.2f, new(0, 0, 0, 1.2f, 1.2f)), (3, Shift.None))
        .End();

    /// <summary>She finds a stone on the road, holds it up, and sees who else is there.</summary>
    static void AddEntrance(Rig rig) => new Score(rig, "enter", 2)
        .Move("body", (0, new(20, 0, -34)), (0.3f, new(20, 4, -40)), (0.44f, new(20, 0, -32)), (0.7f, new(0, -4, 8)),
            (0.9f, new(0, 0, 5)), (1.3f, new(0, 0, 4)), (1.42f, new(10, -14, 2, 0.96f, 1.06f)),
            (1.6f, new(0, 4, 0, 1.02f, 0.97f)), (1.8f, Shift.None))
        .Move("face", (0, Turn(-36)), (0.3f, Turn(-44)), (0.44f, Turn(-36)), (0.74f, Turn(24)), (1.3f, Turn(26)),
            (1.42f, Shift.None))
        .Move("beak", (0, Turn(-10)), (0.3f, Turn(-12)), (0.42f, Shift.None))
        .Move("prize", (0, new(20, -6)), (0.4f, new(20, -6)), (0.5f, new(0, 0)), (1.24f, Shift.None),
            (1.42f, new(170, 60, 90)), (1.44f, new(170, 60, 90, 0.01f, 0.01f)))
        .Move("loupe", (1.3f, Shift.None), (1.46f, new(0, 0, 0, 1.4f, 1.4f)), (1.7f, new(0, 0, 0, 1.3f, 1.3f)),
            (1.9f, Shift.None))
        .Move("plume", (1.3f, Shift.None), (1.44f, Turn(-24)), (1.7f, Shift.None))
        .Move("nearArm", (1.34f, Shift.None), (1.46f, Turn(40)), (1.6f, Turn(-10)), (1.8f, Shift.None))
        .Move("farArm", (0, Turn(-20)), (0.7f, Turn(14)), (1.44f, Turn(-16)), (1.8f, Turn(-3)))
        .Move("nearFoot", (0, Turn(34)), (0.44f, Turn(34)), (0.7f, Turn(-8)), (0.9f, Turn(-5)), (1.4f, Shift.None))
        .Move("farFoot", (0, Turn(34)), (0.44f, Turn(34)), (0.7f, Turn(-8)), (0.9f, Turn(-5)), (1.4f, Shift.None))
        .End()
        .Mood(0, "hunt")
        .Mood(1.44f, MonsterFace.Open);

    /// <summary>Twice, and to the point.</summary>
    static void AddPeck(Rig rig) => new Score(rig, "attack", 1.1f)
        .Move("body", (0, Shift.None), (0.34f, new(24, 0, 12)), (0.44f, new(28, 0, 14)), (0.54f, new(-50, 0, -26)),
            (0.64f, new(-30, 0, -14)), (0.72f, new(-50, 0, -26)), (1.1f, Shift.None))
        .Move("face", (0, Shift.None), (0.34f, Turn(18)), (0.44f, Turn(22)), (0.54f, new(-44, 20, -16)),
            (0.64f, new(-10, 0, 6)), (0.72f, new(-44, 20, -16)), (1, Shift.None))
        .Move("beak", (0.3f, Shift.None), (0.46f, Turn(-16)), (0.54f, Shift.None), (0.64f, Turn(-16)),
            (0.72f, Shift.None))
        .Move("nearFoot", (0, Shift.None), (0.44f, Turn(-14)), (0.54f, Turn(26)), (0.72f, Turn(26)), (1.1f, Shift.None))
        .Move("farFoot", (0, Shift.None), (0.44f, Turn(-14)), (0.54f, Turn(26)), (0.72f, Turn(26)), (1.1f, Shift.None))
        .Move("nearArm", (0, Shift.None), (0.44f, Turn(-16)), (0.56f, new(0, 0, -70)), (0.8f, Turn(-50)),
            (1.1f, Shift.None))
        .Move("farArm", (0, Turn(-3)), (0.44f, Turn(12)), (0.58f, Turn(-26)), (1.1f, Turn(-3)))
        .Move("plume", (0.44f, Shift.None), (0.56f, Turn(30)), (0.66f, Turn(-6)), (0.74f, Turn(26)), (1, Shift.None))
        .Move("loupe", (0.44f, Shift.None), (0.56f, new(-10, 0, 10)), (0.7f, Shift.None))
        .End()
        .Mood(0.3f, MonsterFace.Roar)
        .Mood(0.9f, MonsterFace.Open)
        .Event(0.54f, Fires);

    /// <summary>She parts with a stone only at high speed.</summary>
    static void AddStones(Rig rig) => new Score(rig, "shoot", 1.15f)
        .Move("body", (0, Shift.None), (0.4f, new(22, 2, 10)), (0.54f, new(-26, 0, -14)), (0.8f, new(-16, 0, -8)),
            (1.15f, Shift.None))
        .Move("nearFoot", (0, Shift.None), (0.4f, Turn(-10)), (0.54f, Turn(14)), (0.8f, Turn(8)), (1.15f, Shift.None))
        .Move("farFoot", (0, Shift.None), (0.4f, Turn(-10)), (0.54f, Turn(14)), (0.8f, Turn(8)), (1.15f, Shift.None))
        .Move("nearArm", (0, Shift.None), (0.2f, new(-60, 10, 60)), (0.4f, new(20, -20, -100)),
            (0.54f, new(-50, 0, 110)), (0.7f, new(-44, 0, 96)), (1.1f, Shift.None))
        .Move("face", (0, Shift.None), (0.2f, Turn(-14)), (0.4f, Turn(10)), (0.54f, Turn(-2)), (1.1f, Shift.None))
        .Move("loupe", (0.3f, Shift.None), (0.44f, new(0, 0, 0, 1.2f, 1.2f)), (0.8f, Shift.None))
        .Move("plume", (0.4f, Shift.None), (0.56f, Turn(24)), (0.74f, Turn(-8)), (0.94f, Shift.None))
        .Move("farArm", (0, Turn(-3)), (0.4f, Turn(10)), (0.56f, Turn(-20)), (1.1f, Turn(-3)))
        .End()
        .Mood(0.2f, "throw")
        .Mood(0.9f, MonsterFace.Open)
        .Event(0.53f, Fires);

    /// <summary>A stone as clear as a mirror. She has to see to her feathers first.</summary>
    static void AddWeakness(Rig rig) => new Score(rig, "weak", 1.6f)
        .Move("body", (0, new(10, 0, -10)), (0.8f, new(16, 0, -6)), (1.6f, new(10, 0, -10)))
        .Move("nearFoot", (0, Turn(10)), (0.8f, Turn(6)), (1.6f, Turn(10)))
        .Move("farFoot", (0, Turn(10)), (0.8f, Turn(6)), (1.6f, Turn(10)))
        .Move("face", (0, new(0, 10, -22)), (0.4f, new(0, 8, -14)), (0.8f, new(6, 0, 0)), (1.2f, new(0, 8, -28)),
            (1.6f, new(0, 10, -22)))
        .Move("nearArm", (0, new(50, -100, 140)), (0.2f, new(60, -112, 158)), (0.4f, new(50, -100, 140)),
            (0.6f, new(60, -112, 158)), (0.8f, new(50, -100, 140)), (1, new(60, -112, 158)), (1.2f, new(50, -100, 140)),
            (1.4f, new(60, -112, 158)), (1.6f, new(50, -100, 140)))
        .Move("plume", (0, Turn(-8)), (0.2f, Turn(10)), (0.4f, Turn(-8)), (0.6f, Turn(10)), (0.8f, Turn(-8)),
            (1, Turn(10)), (1.2f, Turn(-8)), (1.4f, Turn(10)), (1.6f, Turn(-8)))
        .Move("mirror", (0, Shift.None), (0.8f, Turn(4)), (1.6f, Shift.None))
        .Move("farArm", (0, Turn(10)), (0.8f, Turn(-4)), (1.6f, Turn(10)))
        .End()
        .Mood(0, "vain");

    /// <summary>Her necklaces burst. She looks at the stones, at the team, and runs.</summary>
    static void AddDefeat(Rig rig)
    {
        const float Bursts = 0.3f;
        var score = new Score(rig, "die", 2.2f)
            .Move("face", (0, Shift.None), (0.12f, Turn(14)), (0.5f, Turn(-24)), (0.84f, Turn(-28)),
                (0.96f, new(0, -10, 8)), (1.16f, Turn(4)))
            .Move("loupe", (0.9f, Shift.None), (1, new(0, 0, 0, 1.35f, 1.35f)), (1.2f, Shift.None))
            .Move("nearArm", (0.1f, Shift.None), (0.3f, Turn(60)), (0.5f, Turn(20)), (1.2f, Turn(-60)),
                (1.36f, Turn(20)), (1.5f, Turn(-60)), (1.64f, Turn(20)), (1.8f, Turn(-60)), (1.94f, Turn(20)),
                (2.1f, Turn(-60)))
            .Move("plume", (0.9f, Shift.None), (1, Turn(-30)), (1.3f, Turn(-20)))
            .WalkOff("body", "nearFoot", "farFoot", 1.2f, (0, Shift.None), (0.14f, new(14, -8, 8)),
                (0.4f, new(0, 4, -4)), (0.84f, new(0, 4, -6)),
                (0.98f, new(10, -26, 4, 0.96f, 1.06f)), (1.1f, new(14, 8, 0, 1.04f, 0.94f)),
                (1.14f, new(14, 8, 0, -1.04f, 0.94f)));
        for (int i = 0; i < 7; i++)
        {
            float far = -150 + 54 * i;
            float ground = 190 + 30 * Uneven.At(i + 30);
            score.Move($"stone{i}", (Bursts, Shift.None), (Bursts + 0.12f, new(far * 0.3f, -50 - 12 * i, 90)),
                (Bursts + 0.38f, new(far * 0.8f, ground, 220)), (Bursts + 0.48f, new(far * 0.94f, ground - 34, 270)),
                (Bursts + 0.58f, new(far, ground, 300)));
        }
        score.End().Mood(0, MonsterFace.Roar).Mood(Bursts, "lost");
    }
}
