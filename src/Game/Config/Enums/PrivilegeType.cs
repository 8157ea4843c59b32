namespace Marrowfel;

/// <summary>The kinds of privilege cards.</summary>
public enum PrivilegeType
{
    Free = 1,
    Week = 2,
    Month = 3,
    Permanent = 4,
}
