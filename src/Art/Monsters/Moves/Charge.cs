using Host;
using static Art.Pose;

namespace Art;

/// <summary>Trots, and runs at its targets.</summary>
static class Charge
{
    public const float Length = 0.86f;
    public const float Hit = 0.46f;
    const int Puffs = 3;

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
    }

    /// <summary>What belongs to every charge: hooves that paw the ground and run, and the dust behind them.</summary>
    public static Score Run(this Score score)
    {
        var pawing = new Shift(-16, -10, -14);
        score
            .Swing("nearFoot", (0.1f, pawing), (0.18f, new(16, 0, 10)), (0.26f, pawing), (0.34f, new(20, 0, 10)),
                (0.46f, new(-92, -10, 24)), (0.54f, new(-66, 0)), (0.66f, new(-50, 0)), (0.74f, new(8, -6)))
            .Swing("farFoot", (0.1f, new(8, 0)), (0.34f, new(8, 0)), (0.46f, new(-62, -10, 24)), (0.54f, new(-56, 0)),
                (0.66f, new(-44, 0)), (0.74f, new(6, -10, -20)));
        for (int i = 0; i < Puffs; i++)
            score.Move($"dust{i}", (0.34f + i * 0.02f, Gone), (0.46f, new(22 - i * 3, -4, 0, 1.2f, 1.2f)),
                (0.58f, new(40 - i * 5, -16 + i % 2 * 8, 0, 1.4f, 1.4f)), (0.74f, Gone with { X = 56, Y = -20 }));
        return score;
    }

    public static void AddDust(MonsterSketch sketch)
    {
        for (int i = 0; i < Puffs; i++)
            sketch.Extra(MonsterFace.Roar, $"dust{i}", -20 + i * 30, -12, pen =>
                pen.Disc(0, 0, 18, Tone.Hex("#F2DFC2"), Look.Small));
    }
}
