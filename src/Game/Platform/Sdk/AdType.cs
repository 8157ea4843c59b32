namespace Velloway.Ostrel;

/// <summary>The kinds of advertisement that a platform may offer.</summary>
public enum AdType
{
    VIDEO = 0,
    INTERSTITIAL = 1,
    BANNER = 2,
    SPLASH = 3,
    NATIVE = 4,
    OTHER = 5,
}
