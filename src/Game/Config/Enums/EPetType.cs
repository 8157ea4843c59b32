namespace Marrowfel;

/// <summary>The kinds of pets.</summary>
public enum EPetType
{
    RolePet = 0,
}
