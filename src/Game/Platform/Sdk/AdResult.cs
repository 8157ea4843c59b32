namespace Velloway.Ostrel;

/// <summary>How a shown advertisement ended; only a reward pays.</summary>
public enum AdResult
{
    COMPLETE = 0,
    FAIL = 1,
    REWARD = 2,
}
