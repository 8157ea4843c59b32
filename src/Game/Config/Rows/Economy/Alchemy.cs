namespace Marrowfel;

/// <summary>What an exchange of diamonds for coins brings, by chapter and luck.</summary>
public sealed class Alchemy
{
    /// <summary>Chapter threshold (key).</summary>
    public int level;

    /// <summary>Coins without luck.</summary>
    public int coin1;

    /// <summary>With a little luck.</summary>
    public int coin2;

    /// <summary>With more.</summary>
    public int coin3;

    /// <summary>With the most.</summary>
    public int coin4;
}
