namespace Marrowfel;

/// <summary>The drone's weapon, which fires from two muzzles.</summary>
public sealed class UAVWeaponConfig : WeaponConfig
{
    public string BulletAnchor2 { get; init; } = "";
}
