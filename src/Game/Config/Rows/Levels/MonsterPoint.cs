namespace Marrowfel;

/// <summary>Where the monsters of a wave stand; the n-th row is for n of them.</summary>
public sealed class MonsterPoint
{
    /// <summary>Monsters in the layout.</summary>
    public int MonsterNumber;

    /// <summary>Spawn positions, two numbers (x, y) per monster.</summary>
    public int[] InitialPos = [];

    /// <summary>Drop chance of each monster.</summary>
    public int[] DropOdds = [];
}
