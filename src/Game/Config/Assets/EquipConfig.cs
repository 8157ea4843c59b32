using Host;

namespace Marrowfel;

/// <summary>What a piece of equipment looks like in battle.</summary>
public class EquipConfig
{
    /// <summary>The name by which heroes, turrets and the drone refer to it.</summary>
    public required string Name { get; init; }

    public EEquipType EEquipType { get; init; }
    public Template? Prefab { get; init; }
}
