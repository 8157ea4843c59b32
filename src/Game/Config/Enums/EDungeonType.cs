namespace Marrowfel;

/// <summary>The kinds of dungeons.</summary>
public enum EDungeonType
{
    Normal = 0,
    Gold = 1,
    Diamond = 2,
    Stone = 3,
    Equip = 4,
    Tower = 5,
}
