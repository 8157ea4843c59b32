using Brast;

namespace Marrowfel;

/// <summary>The view of a monster.</summary>
public sealed class RoleMonster : RoleBase
{
    string[] muzzles = [];

    public void Init(MonsterAttribute attribute, string id)
    {
        Bind(id);
        var attack = ThisScope.Need<AssetsManager>().GetEnemyAtkMod(attribute.Atk_mod);
        muzzles = attack.BulletAnchorAdds.Length > 0 ? attack.BulletAnchorAdds : [attack.BulletAnchor];
        RefreshDisplay();
    }

    public override void RefreshDisplay()
    {
        foreach (var anchor in Anchors)
            anchor.Destroy();
        Anchors = [Follow("middle"), Follow("top"), .. muzzles.Select(Follow)];
    }
}
