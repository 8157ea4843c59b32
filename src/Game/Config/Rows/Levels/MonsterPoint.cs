namespace Marrowfel;

/// <summary>MonsterPoint.</summary>
public sealed class MonsterPoint
{
    /// <summary>Monsters in the layout.</summary>
    public int MonsterNumber;

    /// <summary>Spawn positions, two numbers (x, y) per monster.</summary>
    public int[] InitialPos = [];

    /// <summary>Drop chance of each monster.</summary>
    public int[] DropOdds = [];
}
