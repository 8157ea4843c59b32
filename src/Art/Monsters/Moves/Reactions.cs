using Host;
using static Art.Pose;

namespace Art;

/// <summary>What every monster does in the same way: it flinches, and a deadly blow presses it flat.</summary>
static class Reactions
{
    /// <summary>When a shot leaves.</summary>
    public const float ShotLeaves = 0.33f;

    const float ShotLength = 0.62f;
    const float DeathLength = 0.6f;

    public static void AddTo(Rig rig) => AddHit(rig);

    /// <summary>The attack of families that throw.</summary>
    public static Score Shot(Rig rig) => new(rig, "shoot", ShotLength);

    /// <summary>
    /// The end of a monster. The blow presses it flat for a moment; how it goes on from there is its body's own.
    /// </summary>
    public static Score Death(Rig rig) => new(rig, "die", DeathLength);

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
}
