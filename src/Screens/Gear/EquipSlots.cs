namespace Marrowfel.UI;

/// <summary>The pieces of gear that a hero wears, in the order in which the team's pages show them.</summary>
static class EquipSlots
{
    public static readonly EEquipType[] Worn = [EEquipType.Weapon, EEquipType.Body, EEquipType.Head];

    /// <summary>What a piece strengthens.</summary>
    public static EEquipAttributeType AttributeOf(EEquipType slot) => slot switch
    {
        EEquipType.Weapon => EEquipAttributeType.Atk,
        EEquipType.Head => EEquipAttributeType.Def,
        _ => EEquipAttributeType.Hp,
    };
}
