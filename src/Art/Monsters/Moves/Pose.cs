using Host;

namespace Art;

/// <summary>How far a monster's joints are from their places at rest; they face left and turn clockwise.</summary>
sealed record Pose
{
    /// <summary>The moment in which an attack reaches its target.</summary>
    public const string Fires = "gongji";

    public static readonly Pose Rest = new();

    /// <summary>Not to be seen: what appears later, or has left.</summary>
    public static readonly Shift Gone = new(0, 0, 0, 0, 0);

    public Shift Body { get; init; } = Shift.None;
    public Shift Face { get; init; } = Shift.None;
    public Shift Crest { get; init; } = Shift.None;
    public Shift NearArm { get; init; } = Shift.None;
    public Shift FarArm { get; init; } = Shift.None;
    public Shift NearFoot { get; init; } = Shift.None;
    public Shift FarFoot { get; init; } = Shift.None;

    /// <summary>What a deadly blow does to anybody, for a moment.</summary>
    public static readonly Shift Pressed = new(0, 0, 0, 1.25f, 0.7f);

    public static Pose Mix(Pose a, Pose b, float share) => new()
    {
        Body = Shift.Mix(a.Body, b.Body, share),
        Face = Shift.Mix(a.Face, b.Face, share),
        Crest = Shift.Mix(a.Crest, b.Crest, share),
        NearArm = Shift.Mix(a.NearArm, b.NearArm, share),
        FarArm = Shift.Mix(a.FarArm, b.FarArm, share),
        NearFoot = Shift.Mix(a.NearFoot, b.NearFoot, share),
        FarFoot = Shift.Mix(a.FarFoot, b.FarFoot, share),
    };

    public static Shift Turn(float degrees) => new(0, 0, degrees);

    /// <summary>Feet that leave the ground together with the body.</summary>
    public Pose WithFeet(Shift both) => this with { NearFoot = both, FarFoot = both };
}

static class PoseExtensions
{
    const int Breaths = 3;

    /// <summary>The idle clip of whatever stands on the ground: three breaths, and a blink in the last.</summary>
    public static void Breathe(this Rig rig, float seconds, Pose deep)
    {
        var clip = rig.Clip("idle", seconds * Breaths);
        for (int i = 0; i < Breaths; i++)
            clip.Key(i * seconds, Pose.Rest).Key((i + 0.5f) * seconds, deep);
        clip.Key(Breaths * seconds, Pose.Rest)
            .Mood((Breaths - 0.5f) * seconds, MonsterFace.Blink)
            .Mood((Breaths - 0.5f) * seconds + 0.13f, MonsterFace.Open);
    }

    /// <summary>The mouth is open from the end of the wind-up until the strike is over.</summary>
    public static Movement Strike(this Movement clip, float at, float before = 0.14f, float after = 0.16f) => clip
        .Mood(at - before, MonsterFace.Roar)
        .Mood(at + after, MonsterFace.Open)
        .Event(at, Pose.Fires);

    public static Movement Key(
        this Movement clip, float at, Pose pose, params ReadOnlySpan<(string Bone, Shift Move)> others) => clip.Key(
        at,
        [
            ("body", pose.Body), ("face", pose.Face), ("crest", pose.Crest),
            ("nearArm", pose.NearArm), ("farArm", pose.FarArm),
            ("nearFoot", pose.NearFoot), ("farFoot", pose.FarFoot),
            .. others,
        ]);
}
