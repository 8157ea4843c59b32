namespace Marrowfel;

/// <summary>The colours of buttons.</summary>
public enum BtnColorType
{
    Gray = 0,
    Blue = 1,
    Green = 2,
    Orange = 3,
}
