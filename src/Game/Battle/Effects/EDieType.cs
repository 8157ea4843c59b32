namespace Marrowfel;

/// <summary>Who falls.</summary>
public enum EDieType
{
    Role = 0,
    Enemy = 1,
    Boss = 2,
    Box = 3,
}
