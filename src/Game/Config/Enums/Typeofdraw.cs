namespace Marrowfel;

/// <summary>The kinds of boxes and draws.</summary>
public enum Typeofdraw
{
    wooden = 1,
    bronze = 2,
    gold = 3,
    platinum = 4,
    diamond = 5,
    Singledraw = 6,
    tenDraws = 7,
    Goldgiftpack = 11,
    Randomviolet = 12,
    Randomorange = 13,
    Randomred = 14,
    Allred = 15,
    Dust = 16,
    Stone = 17,
    Allorange = 18,
}
