using Host;

namespace Art;

/// <summary>
/// A drawn figure: its bones, skins and clips, and the sheet with its parts, which is made when it is needed.
/// </summary>
public sealed record Figure(string Name, Rig Rig, Sheet Sheet)
{
    /// <summary>What something wears that grows with its level; at step 1 it is plain.</summary>
    public static string SkinAt(string skin, int step) => step == 1 ? skin : $"{skin} {step}";
}
