using Host;

namespace Art;

/// <summary>
/// A drawn figure: its bones, skins and clips, and the sheet with its parts, which is made when it is needed.
/// </summary>
public sealed record Figure(string Name, Rig Rig, Sheet Sheet);
