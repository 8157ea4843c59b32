using Host;
using static Art.Pose;

namespace Art;

/// <summary>Plods along; its attack: head and feet go into the shell, and the shell shoots forward.</summary>
static class Slide
{
    public static void AddTo(Rig rig)
    {
        Reactions.AddTo(rig);

        rig.Breathe(1.4f, new Pose { Body = new(0, 0, 0, 1.02f, 0.97f), Face = new(4, 3, -3), Crest = Turn(2) });

        var near = new Pose
        {
            Body = new(0, -2, -3),
            Face = new(-5, 0, 3),
            NearFoot = new(-9, 0),
            FarFoot = new(8, -9),
        };
        rig.Clip("move", 0.8f)
            .Key(0, near)
            .Key(0.4f, new Pose
            {
                Body = new(0, -3, 2),
                Face = new(4, 1, -3),
                NearFoot = new(8, -9),
                FarFoot = new(-9, 0),
            })
            .Key(0.8f, near);

        var hidden = new Shift(0, -12, 0, 1, 0.6f);
        rig.Clip("attack", 0.78f)
            .Key(0, Rest)
            .Key(0.2f, new Pose { Body = new(16, 8, 7), Face = new(64, 10), Crest = Turn(6) }.WithFeet(hidden))
            .Key(0.28f, new Pose { Body = new(22, 10, 9), Face = new(64, 10), Crest = Turn(8) }.WithFeet(hidden))
            .Key(0.4f, new Pose
            {
                Body = new(-66, 10, -7, 1.06f, 0.96f),
                Face = new(64, 10),
                Crest = Turn(-14),
            }.WithFeet(hidden))
            .Key(0.48f, new Pose
            {
                Body = new(-52, -4, 12, 0.95f, 1.04f),
                Face = new(64, 10),
                Crest = Turn(10),
            }.WithFeet(hidden))
            .Key(0.62f, new Pose { Body = new(-14, 6, 0), Face = new(30, 6) }.WithFeet(new(0, -4)))
            .Key(0.78f, Rest)
            .Strike(0.39f);
    }
}
