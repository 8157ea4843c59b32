namespace Marrowfel;

/// <summary>Whom a unit attacks first.</summary>
public enum EAtkType
{
    Closer = 1,
    Far = 2,
    HpMin = 3,
}
