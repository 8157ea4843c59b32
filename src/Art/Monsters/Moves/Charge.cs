using Host;
using static Art.Pose;

namespace Art;

/// <summary>Trots; its attack: it paws the ground, lowers the head and runs into the target.</summary>
static class Charge
{
    /// <summary>Puffs that hide behind the body until the hooves throw them up.</summary>
    public static readonly string[] Dust = ["dust0", "dust1", "dust2"];

    public static void AddTo(Rig rig)
    {
        Reactions.AddTo(rig);

        rig.Breathe(1, new Pose { Body = new(0, 1, 0, 1.02f, 0.96f), Face = new(-2, 4, -3), Crest = Turn(3) });

        var near = new Pose
        {
            Body = new(0, -3, -4),
            Face = new(-2, 2, -2),
            Crest = Turn(5),
            NearFoot = new(-12, 0),
            FarFoot = new(11, -9, -16),
        };
        rig.Clip("move", 0.4f)
            .Key(0, near)
            .Key(0.1f, new Pose
            {
                Body = new(0, -10, 0),
                Face = new(-2, -1),
                NearFoot = new(0, -3),
                FarFoot = new(0, -8),
            })
            .Key(0.2f, new Pose
            {
                Body = new(0, -3, 3),
                Face = new(-2, 2, 2),
                Crest = Turn(-5),
                NearFoot = new(11, -9, -16),
                FarFoot = new(-12, 0),
            })
            .Key(0.3f, new Pose
            {
                Body = new(0, -10, 0),
                Face = new(-2, -1),
                NearFoot = new(0, -8),
                FarFoot = new(0, -3),
            })
            .Key(0.4f, near);

        var braced = new Pose
        {
            Body = new(16, 4, 7, 1.06f, 0.93f),
            Face = new(2, 12, -10),
            Crest = Turn(8),
            FarFoot = new(8, 0),
        };
        rig.Clip("attack", 0.86f)
            .Key(0, Rest)
            .Key(0.1f, braced with { NearFoot = new(-16, -10, -14) })
            .Key(0.18f, braced with { NearFoot = new(16, 0, 10) })
            .Key(0.26f, braced with { NearFoot = new(-16, -10, -14) })
            .Key(0.34f, braced with { Body = new(24, 4, 9, 1.08f, 0.9f), NearFoot = new(20, 0, 10) })
            .Key(0.46f, new Pose
            {
                Body = new(-78, -6, -9, 1.1f, 0.95f),
                Face = new(-12, 10, -12),
                Crest = Turn(16),
                NearFoot = new(-92, -10, 24),
                FarFoot = new(-62, -10, 24),
            }, Cloud(0.4f))
            .Key(0.54f, new Pose
            {
                Body = new(-62, -12, 10, 0.92f, 1.06f),
                Face = new(0, -6, 12),
                Crest = Turn(-16),
                NearFoot = new(-66, 0),
                FarFoot = new(-56, 0),
            }, Cloud(0.7f))
            .Key(0.7f, new Pose { Body = new(-18, -4, 2), NearFoot = new(-18, -6), FarFoot = new(-18, 0) }, Cloud(1))
            .Key(0.85f, Rest, Cloud(0))
            .Key(0.86f, Rest)
            .Strike(0.46f);
    }

    /// <summary>The dust by its age: it is nothing at 0 and at 1.</summary>
    static (string, Shift)[] Cloud(float age)
    {
        float size = 1.5f * MathF.Sin(age * MathF.PI);
        return [.. Dust.Select((puff, i) =>
            (puff, new Shift((54 - i * 6) * age, 52 - 18 * age + i % 2 * 8, 0, size, size)))];
    }
}
