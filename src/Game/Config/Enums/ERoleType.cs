namespace Marrowfel;

/// <summary>The weapon classes of heroes.</summary>
public enum ERoleType
{
    RoleChainsaw = 1,
    RolePistol = 2,
    RoleSniperriflee = 3,
    All = 99,
}
