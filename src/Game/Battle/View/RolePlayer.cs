using System.Numerics;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>
/// The view of a hero, the drone or a turret: it shows the figure and the weapon that the unit has now.
/// </summary>
public sealed class RolePlayer : RoleBase
{
    // Where heroes are hit and carry their health bars, in battle units above their feet.
    const float BodyHeight = 1;
    const float BarHeight = 2.9f;

    string look = "";
    string weapon = "";
    int step = 1;

    /// <summary>What it fights with.</summary>
    public WeaponConfig WeaponConfig { get; private set; } = null!;

    public void Init(RoleData row)
    {
        Bind(row.ID);
        (look, weapon) = (row.Skin_ID, row.Skin_ID);
    }

    /// <param name="growth">How far the drone has grown, from 1.</param>
    public void Init(string id, int growth)
    {
        Bind(id);
        step = growth;
        (look, weapon) = (AssetsManager.PetSkel_Default, Weapons.Drone);
    }

    /// <param name="growth">How far the turret has grown, from 1.</param>
    public void Init(FortData row, string id, int growth)
    {
        Bind(id);
        step = growth;
        (look, weapon) = (Art.Turrets.Name, row.Model);
    }

    /// <summary>In the middle of a fight.</summary>
    public void Grow(int growth)
    {
        step = growth;
        Figure.Skin = Art.Figure.SkinAt(WeaponConfig.SkinName, step);
    }

    public override void RefreshDisplay()
    {
        var assets = ThisScope.Need<AssetsManager>();
        WeaponConfig = (WeaponConfig)assets.GetEquipConfig(weapon);
        var figure = assets.SkeletonAssetWithName[look];
        Studio.Current.Prepare(figure.Sheet);
        Figure.Rig = figure.Rig;
        Figure.Skin = Art.Figure.SkinAt(WeaponConfig.SkinName, step);
        foreach (var anchor in Anchors)
            anchor.Destroy();
        Anchors = CharacterType == ECharacterType.Pet
            ? [.. Muzzles()]
            : [Fixed(BodyHeight), Fixed(BarHeight), Fixed(0), Fixed(0), .. Muzzles()];
    }

    IEnumerable<Node> Muzzles()
    {
        if (WeaponConfig is UAVWeaponConfig drone)
            return [Follow(drone.BulletAnchor), Follow(drone.BulletAnchor2)];
        return WeaponConfig.BulletAnchorAdds.Length > 0
            ? WeaponConfig.BulletAnchorAdds.Select(Follow)
            : [Follow(WeaponConfig.BulletAnchor)];
    }

    Node Fixed(float height) => new Node("anchor") { Position = new Vector3(0, height, 0) }.Under(Node);
}
