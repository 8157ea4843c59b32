namespace Marrowfel;

/// <summary>The groups of players that may meet different numbers.</summary>
public enum EABAp
{
    A = 0,
    B = 1,
    C = 2,
    D = 3,
}
