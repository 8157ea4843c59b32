namespace Utility;

/// <summary>Where somebody is heading.</summary>
public enum PlayerDir
{
    None = 0,
    LeftUp = 1,
    RigthUp = 2,
    LeftDown = 3,
    RigthDown = 4,
    Left = 5,
    Right = 6,
    Up = 7,
    Down = 8,
}
