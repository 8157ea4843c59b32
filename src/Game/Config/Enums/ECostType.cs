namespace Marrowfel;

/// <summary>What a thing is paid with.</summary>
public enum ECostType
{
    noIncentive = -1,
    free = 0,
    incentive = 1,
    diamond = 2,
    purchase = 3,
    key = 4,
}
