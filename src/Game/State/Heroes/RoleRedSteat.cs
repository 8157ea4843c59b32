namespace Marrowfel;

/// <summary>What the player could afford for a hero right now; the screens show it as red dots.</summary>
public sealed class RoleRedSteat
{
    public readonly Dictionary<EEquipType, bool> EquipRedMark = new()
    {
        [EEquipType.Weapon] = false,
        [EEquipType.Head] = false,
        [EEquipType.Body] = false,
    };

    /// <summary>The fragments suffice for the next star.</summary>
    public bool RoleStar;

    /// <summary>Coins suffice for a level, or dust for the break that is due.</summary>
    public bool RoleUpLevel;
}
