using Art;
using Host;

namespace Marrowfel;

/// <summary>
/// The weapons of all heroes, turrets and the drone. A hero's weapon has the hero's name, a turret's that of its skin.
/// </summary>
public static class Weapons
{
    public const string Drone = "UAVWeapon_1";

    /// <summary>Stands for the hero's own figure.</summary>
    const string OwnSkin = "default";
    const string Muzzle = "muzzle";

    public static IEnumerable<EquipConfig> All =>
        [.. Heroes.All.Select(OfHero), .. Turrets.All.Select(OfTurret), OfDrone()];

    static WeaponConfig OfHero(Hero hero)
    {
        bool isSaw = hero.Weapon.Class == WeaponClass.Saw;
        return new WeaponConfig
        {
            Name = hero.Name,
            SkinName = OwnSkin,
            AnimName = "attack",
            AnimNameS = ["attack", "attack2"],
            BulletAnchor = Muzzle,
            BulletPrefab = hero.Weapon.Class switch
            {
                WeaponClass.Pistol => Bullet("streak 1"),
                WeaponClass.Rifle => Bullet("beam 1"),
                _ => null,
            },
            Fx_Start = isSaw ? "Se_saw" : "",
            Fx_Fire = hero.Weapon.Class switch
            {
                WeaponClass.Pistol => "Se_pistol",
                WeaponClass.Rifle => "Se_rifle",
                _ => "",
            },
        };
    }

    static Template Bullet(string sprite) => new(sprite, () => LinearBullet.Template(sprite, 18));

    static WeaponConfig OfTurret(Turret turret) => new()
    {
        Name = turret.Skin,
        SkinName = turret.Skin,
        AnimName = "attack",
        BulletAnchor = Muzzle,
        BulletPrefab = Bullet("streak 2"),
        Fx_Fire = "Se_turret",
        LookAnchor = "head",
    };

    static UAVWeaponConfig OfDrone() => new()
    {
        Name = Drone,
        SkinName = OwnSkin,
        AnimName = "attack",
        BulletAnchor = Muzzle,
        BulletAnchor2 = "muzzle2",
        BulletPrefab = Bullet("streak 1"),
        Fx_Fire = "Se_drone",
    };
}
