namespace Marrowfel;

/// <summary>The kinds of units that have a view.</summary>
public enum ECharacterType
{
    Role = 0,
    Pet = 1,
    Monster = 2,
    Fort = 3,
}
