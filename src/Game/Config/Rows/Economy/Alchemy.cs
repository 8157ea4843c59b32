namespace Marrowfel;

/// <summary>Coin amounts of ad rewards by chapter.</summary>
public sealed class Alchemy
{
    /// <summary>Chapter threshold (key).</summary>
    public int level;

    /// <summary>Coin amount of the first reward size.</summary>
    public int coin1;

    /// <summary>Second size.</summary>
    public int coin2;

    /// <summary>Third size.</summary>
    public int coin3;

    /// <summary>Fourth size.</summary>
    public int coin4;
}
