namespace Art;

/// <summary>The rulers at the end of each chapter: two bodies, each in two shapes.</summary>
public static class Bosses
{
    static readonly Fire Coals = new(Tone.Hex("#C8302E"), Tone.Hex("#FF8A2E"), Tone.Hex("#FFF0A0"));
    static readonly Fire Frost = new(Tone.Hex("#2E5FD8"), Tone.Hex("#4FC8FF"), Tone.Hex("#E6FDFF"));
    static readonly Fire Soul = new(Tone.Hex("#178A6A"), Tone.Hex("#4FE38A"), Tone.Hex("#EAFFC8"));
    static readonly Fire Curse = new(Tone.Hex("#8A1E9E"), Tone.Hex("#FF5FC8"), Tone.Hex("#FFE3F4"));

    public static readonly Boss[] All =
    [
        new("Furnace King", BossBody.Furnace,
            Tone.Hex("#6A6FA3"), Tone.Hex("#484A7C"), Tone.Hex("#F0A63A"), Coals, Rank.Crown),
        new("Marrow Lord", BossBody.Skeleton,
            Tone.Hex("#F0E4CC"), Tone.Hex("#5A3F8C"), Tone.Hex("#F0B43A"), Soul, Rank.Crown),
        new("Frost Boiler", BossBody.Furnace,
            Tone.Hex("#5FA0B8"), Tone.Hex("#3A5C8C"), Tone.Hex("#DCE8F7"), Frost, Rank.Spikes, 0.95f),
        new("Cinder Marrow", BossBody.Skeleton,
            Tone.Hex("#8C7FA8"), Tone.Hex("#7A2440"), Tone.Hex("#C9D2E8"), Curse, Rank.Horns, 1.04f),
    ];

    /// <summary>Bones, clips and drawings of a boss; nothing is rendered before its sheet is made.</summary>
    public static Figure Make(Boss boss) => boss.Body switch
    {
        BossBody.Furnace => new FurnaceBody(boss).Build(),
        _ => new SkeletonBody(boss).Build(),
    };
}
