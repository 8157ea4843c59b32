namespace Marrowfel.UI;

/// <summary>The five places of the game, in the order of their tabs.</summary>
public enum PanleType
{
    shop = 0,
    dungeon = 1,
    main = 2,

    /// <summary>Gear.</summary>
    fight = 3,

    /// <summary>Heroes.</summary>
    role = 4,
}
