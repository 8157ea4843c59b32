using Host;

namespace Art;

/// <summary>How far a monster's joints are from their places at rest; they face left and turn clockwise.</summary>
sealed record Pose
{
    /// <summary>The moment in which an attack reaches its target.</summary>
    public const string Fires = "gongji";

    public static readonly Pose Rest = new();

    public Shift Body { get; init; } = Shift.None;
    public Shift Face { get; init; } = Shift.None;
    public Shift Crest { get; init; } = Shift.None;
    public Shift NearArm { get; init; } = Shift.None;
    public Shift FarArm { get; init; } = Shift.None;
    public Shift NearFoot { get; init; } = Shift.None;
    public Shift FarFoot { get; init; } = Shift.None;

    public static Shift Turn(float degrees) => new(0, 0, degrees);

    /// <summary>Feet that leave the ground together with the body.</summary>
    public Pose WithFeet(Shift both) => this with { NearFoot = both, FarFoot = both };
}

static class PoseExtensions
{
    public static Movement Key(this Movement clip, float at, Pose pose) => clip.Key(
        at,
        ("body", pose.Body), ("face", pose.Face), ("crest", pose.Crest),
        ("nearArm", pose.NearArm), ("farArm", pose.FarArm),
        ("nearFoot", pose.NearFoot), ("farFoot", pose.FarFoot));
}
