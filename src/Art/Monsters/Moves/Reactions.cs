using Host;
using static Art.Pose;

namespace Art;

/// <summary>
/// What every monster does in the same way: flinch and spit. One that dies vanishes in a cloud, unless its body has a clip
/// "die" of its own.
/// </summary>
static class Reactions
{
    public static void AddTo(Rig rig)
    {
        AddHit(rig);
        AddShot(rig);
    }

    static void AddHit(Rig rig) => rig.Clip("hit", 0.28f)
        .Key(0, Rest)
        .Key(0.07f, new Pose
        {
            Body = new(14, 0, 12, 0.88f, 1.08f),
            Face = new(6, -2),
            Crest = Turn(18),
            NearArm = Turn(40),
            FarArm = Turn(-30),
        })
        .Key(0.16f, new Pose { Body = new(6, 0, -3, 1.05f, 0.95f), Crest = Turn(-8) })
        .Key(0.28f, Rest)
        .Mood(0, MonsterFace.Shut);

    static void AddShot(Rig rig) => rig.Clip("shoot", 0.62f)
        .Key(0, Rest)
        .Key(0.24f, new Pose
        {
            Body = new(10, 0, 9, 1.1f, 1.04f),
            Face = new(5, -4, 0, 1.06f, 1.06f),
            Crest = Turn(10),
            NearArm = Turn(24),
            FarArm = Turn(-20),
        })
        .Key(0.34f, new Pose
        {
            Body = new(-14, 0, -11, 0.94f, 1),
            Face = new(-9, 3, 0, 1.12f, 1.12f),
            Crest = Turn(-16),
            NearArm = Turn(-20),
            FarArm = Turn(18),
        })
        .Key(0.44f, new Pose { Body = new(5, 0, 4, 1.03f, 0.97f), Crest = Turn(8) })
        .Key(0.62f, Rest)
        .Strike(0.33f);
}
