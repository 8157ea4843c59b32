using Host;
using static Art.Pose;

namespace Art;

/// <summary>Plods along.</summary>
static class Slide
{
    /// <summary>Of an attack, and the moment in which it hits.</summary>
    public const float Length = 0.78f;
    public const float Hit = 0.39f;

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
    }
}
