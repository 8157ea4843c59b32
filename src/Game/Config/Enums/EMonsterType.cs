namespace Marrowfel;

/// <summary>The kinds of monsters.</summary>
public enum EMonsterType
{
    Normal = 0,
    Boss = 1,
    Box = 2,
}
