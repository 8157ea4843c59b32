using Host;
using static Art.Pose;

namespace Art;

/// <summary>Beats its wings in the air.</summary>
static class Fly
{
    /// <summary>Of an attack, and the moment in which it hits.</summary>
    public const float Length = 0.72f;
    public const float Hit = 0.38f;

    public static void AddTo(Rig rig)
    {
        Reactions.AddTo(rig);
        AddFlight(rig, "idle", 0.5f, lean: 0, lift: 7);
        AddFlight(rig, "move", 0.4f, lean: -9, lift: 10);
    }

    /// <summary>Each beat pushes the body up and lets it sink again.</summary>
    static void AddFlight(Rig rig, string clip, float beat, float lean, float lift) => rig.Clip(clip, beat * 2)
        .Key(0, Wings(0, 0, lean, 30))
        .Key(beat * 0.4f, Wings(0, -lift, lean - 2, -24))
        .Key(beat, Wings(0, 1, lean + 1, 30))
        .Key(beat * 1.4f, Wings(0, -lift + 2, lean - 2, -24))
        .Key(beat * 2, Wings(0, 0, lean, 30));

    static Pose Wings(float x, float y, float lean, float raised) => new()
    {
        Body = new(x, y, lean),
        Crest = Turn(raised * -0.14f),
        NearArm = Turn(raised),
        FarArm = Turn(-raised),
    };
}
