using Art;
using Host;
using Marrowfel;

namespace Dev.Checks.Rules;

/// <summary>
/// Weapons and attacks name clips and bones that their figures have; each shot has its part of the damage.
/// </summary>
public sealed class FigureRules : Rule
{
    const string Fires = "gongji";
    const string Weapons = "Weapons";
    const string Attacks = "AttackModes";

    public override void Check(Content content)
    {
        var art = content.Catalogue;
        foreach (var hero in content.Heroes.Rows)
            if (art.SkeletonAssetWithName.TryGetValue(hero.Skin_ID, out var figure))
                CheckWeapon(content, hero.Skin_ID, figure.Rig);

        var turrets = Turrets.Make().Rig;
        foreach (var turret in content.Turrets.Rows)
            if (CheckWeapon(content, turret.Model, turrets) is { } weapon)
                CheckClips(content, Weapons, weapon.Name, turrets, [weapon.SkinName], shots: 0);

        if (CheckWeapon(content, Marrowfel.Weapons.Drone, Drone.Make().Rig) is not UAVWeaponConfig)
            content.Faults.Add(Weapons, 0, $"'{Marrowfel.Weapons.Drone}' must be the drone's own kind of weapon");
        CheckMonsters(content);
    }

    static WeaponConfig? CheckWeapon(Content content, string name, Rig rig)
    {
        if (content.Catalogue.AllEquipConfigPair.GetValueOrDefault(name) is not WeaponConfig weapon)
        {
            content.Faults.Add(Weapons, 0, $"there is no weapon '{name}'");
            return null;
        }
        CheckClips(content, Weapons, name, rig, [weapon.AnimName, .. weapon.AnimNameS], weapon.HitsRatio.Length);
        string second = (weapon as UAVWeaponConfig)?.BulletAnchor2 ?? "";
        CheckBones(
            content, Weapons, name, rig, [weapon.BulletAnchor, .. weapon.BulletAnchorAdds, weapon.LookAnchor, second]);
        if (weapon.ParticleEffect_WE.Length > 0 && weapon.ParticleEffect_WE.Length != weapon.AnimNameS.Length)
            content.Faults.Add(Weapons, 0, $"{name}: ParticleEffect_WE needs an entry for each of AnimNameS");
        return weapon;
    }

    static void CheckMonsters(Content content)
    {
        Figure[] figures =
        [
            .. Art.Monsters.All.Select(Art.Monsters.Make), .. Bosses.All.Select(Bosses.Make),
            .. Chests.All.Select(Chests.Make),
        ];
        foreach (var figure in figures)
            if (content.Catalogue.AllEnemyAtkModPair.TryGetValue(figure.Name, out var mode))
            {
                CheckClips(content, Attacks, mode.Name, figure.Rig, mode.AnimName, mode.HitsRatio.Length);
                CheckBones(content, Attacks, mode.Name, figure.Rig, [mode.BulletAnchor, .. mode.BulletAnchorAdds]);
            }
            else
                content.Faults.Add(Attacks, 0, $"there is no attack for '{figure.Name}'");
    }

    /// <param name="shots">Parts of the damage; 0 for a clip that doesn't attack.</param>
    static void CheckClips(Content content, string file, string name, Rig rig, string[] clips, int shots)
    {
        foreach (string clip in clips)
        {
            if (rig.FindClip(clip) is not { } movement)
            {
                content.Faults.Add(file, 0, $"{name}: the figure has no clip '{clip}'");
                continue;
            }
            int fires = 0;
            foreach (var (_, moment) in movement.Events)
                fires += moment == Fires ? 1 : 0;
            if (shots > 0 && (fires == 0 || fires > shots))
                content.Faults.Add(file, 0, $"{name}: '{clip}' fires {fires} times, HitsRatio has {shots} entries");
        }
    }

    static void CheckBones(Content content, string file, string name, Rig rig, string[] bones)
    {
        foreach (string bone in bones.Where(bone => bone != "" && !rig.TryFind(bone, out _)))
            content.Faults.Add(file, 0, $"{name}: the figure has no bone '{bone}'");
    }
}
