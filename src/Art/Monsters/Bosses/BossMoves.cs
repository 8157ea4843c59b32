using Host;
using static Art.Pose;

namespace Art;

/// <summary>Bosses are heavy: long wind-ups, hard strikes, and the ground shakes when they step.</summary>
static class BossMoves
{
    /// <param name="lift">How high the arms go before a slam; a tail, a wing or a parasol stays lower.</param>
    public static void AddTo(Rig rig, float lift = 1)
    {
        AddIdle(rig);
        AddWalk(rig);
        AddPunch(rig);
        AddSlam(rig, lift);
        AddBreath(rig);
        AddHit(rig);
        AddDeath(rig);
    }

    /// <summary>Two breaths, a flickering fire, and puffs that rise in turns and dissolve.</summary>
    static void AddIdle(Rig rig)
    {
        var full = new Pose
        {
            Body = new(0, 4, 0, 1.02f, 0.975f),
            Face = new(-1, 3),
            Crest = Turn(1.5f),
            NearArm = new(0, 4, -4),
            FarArm = new(0, 4, 4),
        };
        var clip = rig.Clip("idle", 4);
        for (int i = 0; i <= 16; i++)
        {
            float share = i % 8 / 8f;
            var breath = i % 8 == 4 ? full : Pose.Mix(Rest, full, 0.5f - 0.5f * MathF.Cos(share * MathF.Tau));
            clip.Key(i * 0.25f, breath, ("fire", Flicker(i)), ("smoke", Puff(i, 0)), ("smoke2", Puff(i, 8)));
        }
    }

    static Shift Flicker(int step) => new(
        0, 0, 0, 1 + 0.04f * (step % 2), step % 2 == 0 ? 1 : step % 4 == 1 ? 1.16f : 0.9f);

    /// <summary>At rest a puff hides in its chimney.</summary>
    static Shift Puff(int step, int delay)
    {
        int age = (step + delay) % 16;
        float size = age switch
        {
            0 => 1,
            <= 4 => 1 + age * 0.12f,
            < 12 => 1.48f - (age - 4) * 0.185f,
            _ => 0,
        };
        return age > 12 ? new Shift(0, 0, 0, 0, 0) : new Shift(age * age * 0.35f, age * -13, 0, size, size);
    }

    static void AddWalk(Rig rig)
    {
        var near = new Pose
        {
            Body = new(0, 4, -4, 1.02f, 0.98f),
            Crest = Turn(3),
            NearArm = Turn(8),
            FarArm = Turn(6),
            NearFoot = new(-26, 0),
            FarFoot = new(24, -20, -8),
        };
        var far = new Pose
        {
            Body = new(0, 4, 4, 1.02f, 0.98f),
            Crest = Turn(-3),
            NearArm = Turn(-8),
            FarArm = Turn(-6),
            NearFoot = new(20, -20, -8),
            FarFoot = new(-26, 0),
        };
        rig.Clip("move", 1.1f)
            .Key(0, near)
            .Key(0.28f, new Pose { Body = new(0, -8, 0, 0.99f, 1.01f), NearFoot = new(-4, 0), FarFoot = new(-4, -26) })
            .Key(0.55f, far)
            .Key(0.83f, new Pose { Body = new(0, -8, 0, 0.99f, 1.01f), NearFoot = new(-4, -26), FarFoot = new(-4, 0) })
            .Key(1.1f, near);
    }

    static void AddPunch(Rig rig) => rig.Clip("attack", 1.05f)
        .Key(0, Rest)
        .Key(0.4f, new Pose
        {
            Body = new(22, 0, 8),
            Face = new(2, 0, 2),
            Crest = Turn(4),
            NearArm = new(34, -26, 42),
            FarArm = Turn(-12),
            NearFoot = new(14, 0),
        })
        .Key(0.46f, new Pose
        {
            Body = new(24, 0, 9),
            Face = new(2, 0, 2),
            Crest = Turn(5),
            NearArm = new(38, -28, 46),
            FarArm = Turn(-14),
            NearFoot = new(14, 0),
        })
        .Key(0.56f, new Pose
        {
            Body = new(-48, 4, -11, 1.03f, 0.98f),
            Face = new(-8, 2, -2),
            Crest = Turn(-9),
            NearArm = new(-56, -6, -14),
            FarArm = Turn(18),
            NearFoot = new(-50, 0),
            FarFoot = new(-8, 0),
        })
        .Key(0.72f, new Pose
        {
            Body = new(-42, 4, -8),
            Face = new(-4, 2),
            Crest = Turn(3),
            NearArm = new(-44, -2, -8),
            FarArm = Turn(10),
            NearFoot = new(-50, 0),
            FarFoot = new(-8, 0),
        })
        .Key(1.05f, Rest)
        .Strike(0.55f);

    static void AddSlam(Rig rig, float lift) => rig.Clip("slam", 1.3f)
        .Key(0, Rest)
        .Key(0.2f, new Pose { Body = new(0, 12, 0, 1.06f, 0.92f), NearArm = Turn(-10), FarArm = Turn(10) })
        .Key(0.46f, new Pose
        {
            Body = new(-8, -74, 3, 0.96f, 1.05f),
            Face = new(0, -4),
            Crest = new(0, -8, 4),
            NearArm = Shift.Mix(Shift.None, new(14, -60, 84), lift),
            FarArm = Shift.Mix(Shift.None, new(0, -30, -80), lift),
        }.WithFeet(new(-8, -64, 12)))
        .Key(0.54f, new Pose
        {
            Body = new(-14, -78, 2, 0.96f, 1.05f),
            Face = new(0, -4),
            Crest = new(0, -8, 4),
            NearArm = Shift.Mix(Shift.None, new(14, -62, 88), lift),
            FarArm = Shift.Mix(Shift.None, new(0, -32, -84), lift),
        }.WithFeet(new(-14, -66, 12)))
        .Key(0.66f, new Pose
        {
            Body = new(-30, 18, -6, 1.12f, 0.86f),
            Face = new(-4, 8),
            Crest = new(0, 6, -6),
            NearArm = new(-16, 34, -22),
            FarArm = new(10, 30, 24),
        }.WithFeet(new(-28, 0)))
        .Key(0.9f, new Pose
        {
            Body = new(-26, 8, -3, 1.04f, 0.95f),
            NearArm = new(-8, 16, -10),
            FarArm = new(4, 14, 10),
        }.WithFeet(new(-28, 0)))
        .Key(1.3f, Rest)
        .Strike(0.65f);

    static void AddBreath(Rig rig)
    {
        var wide = new Shift(0, 9, -8);
        rig.Clip("shoot", 1.2f)
            .Key(0, Rest)
            .Key(0.45f, new Pose
            {
                Body = new(18, -2, 9, 1.04f, 1.03f),
                Face = new(6, -8, 3),
                Crest = Turn(5),
                NearArm = Turn(-18),
                FarArm = Turn(16),
            })
            .Key(0.58f, new Pose
            {
                Body = new(-20, 4, -9, 1.02f, 0.98f),
                Face = new(-12, 4, -4),
                Crest = Turn(-7),
                NearArm = Turn(24),
                FarArm = Turn(-20),
            }, ("jaw", wide))
            .Key(0.86f, new Pose
            {
                Body = new(-16, 4, -7),
                Face = new(-10, 4, -3),
                Crest = Turn(-3),
                NearArm = Turn(20),
                FarArm = Turn(-16),
            }, ("jaw", wide))
            .Key(1.2f, Rest)
            .Strike(0.58f);
    }

    static void AddHit(Rig rig) => rig.Clip("hit", 0.3f)
        .Key(0, Rest)
        .Key(0.08f, new Pose
        {
            Body = new(8, 0, 4),
            Face = new(4, 0, 3),
            Crest = Turn(8),
            NearArm = Turn(10),
            FarArm = Turn(-8),
        })
        .Key(0.3f, Rest);

    static void AddDeath(Rig rig) => rig.Clip("die", 1.4f)
        .Key(0, Rest)
        .Key(0.2f, new Pose
        {
            Body = new(12, 0, 9),
            Face = new(4, -2, 4),
            Crest = new(4, -18, 16),
            NearArm = Turn(40),
            FarArm = Turn(-34),
        })
        .Key(0.45f, new Pose
        {
            Body = new(-8, 4, -8),
            Face = new(-4, 2, -4),
            Crest = new(-6, -26, -18),
            NearArm = Turn(-14),
            FarArm = Turn(24),
            NearFoot = new(-14, 0),
        })
        .Key(0.7f, new Pose { Body = new(14, 4, 13), Crest = new(10, -44, 34), NearArm = Turn(66), FarArm = Turn(-50) })
        .Key(1.02f, new Pose
        {
            Body = new(40, 34, 30, 1.06f, 0.8f),
            Face = new(0, 10),
            Crest = new(44, 10, 80),
            NearArm = Turn(30),
            FarArm = Turn(-24),
            NearFoot = new(-10, 0, -10),
            FarFoot = new(10, 0, 10),
        })
        .Key(1.4f, new Pose
        {
            Body = new(44, 60, 34, 1.12f, 0.3f),
            Crest = new(60, 30, 100),
        }.WithFeet(new(0, 0, 0, 0.6f, 0.3f)));
}
