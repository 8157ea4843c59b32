using System.Numerics;
using Art;
using Host;

namespace Marrowfel;

/// <summary>
/// The templates of all units. Scaled by 0.8 they are as large as the battle needs them, and look to the left.
/// </summary>
public static class UnitViews
{
    /// <summary>Battle units of an art unit.</summary>
    public const float Scale = 0.86f / 0.8f / SceneCtrl.Unit;
    const float MonsterScale = 0.92f * Scale;
    const float DroneScale = 0.8f * Scale;

    /// <summary>The drone hovers so high above its place.</summary>
    const float DroneHeight = 3.9f;

    /// <summary>Seconds for which the pictures of a monster wait for the next one of its kind.</summary>
    const float VisitTime = 300;

    public static Node Hero() => Player(ECharacterType.Role, Scale, 0);

    public static Node Turret() => Player(ECharacterType.Fort, Scale, 0);

    public static Node Pet() => Player(ECharacterType.Pet, DroneScale, DroneHeight);

    public static Node Monster(Figure figure)
    {
        Studio.Current.Lend(figure.Sheet, VisitTime);
        var node = Unit(new RoleMonster { CharacterType = ECharacterType.Monster }, MonsterScale, 0, "move");
        node.Need<AnimationCtrlBase>().GetSkeleton.Rig = figure.Rig;
        return node;
    }

    /// <summary>The art of the player's side looks to the right.</summary>
    static Node Player(ECharacterType type, float scale, float height)
    {
        var node = Unit(new RolePlayer { CharacterType = type }, scale, height, "walk");
        node.Need<AnimationCtrlBase>().GetSkeleton.Scale = new Vector2(-scale, scale);
        return node;
    }

    static Node Unit(RoleBase role, float scale, float height, string walk)
    {
        var node = new Node(role.CharacterType.ToString());
        var shadow = new Node("shadow") { Depth = 0.01f, Scale = new Vector2(scale) }.Under(node);
        shadow.Add(new Image { Sprite = BattleSprites.Sheet["shadow"] });
        string? ring = role.CharacterType switch
        {
            ECharacterType.Role => "ring hero",
            ECharacterType.Monster => "ring monster",
            _ => null,
        };
        if (ring != null)
            new Node("ring").Under(shadow).Add(new Image { Sprite = BattleSprites.Sheet[ring] });
        var figure = new Node("figure") { Y = height }.Under(node);
        var puppet = figure.Add(new Puppet { Scale = new Vector2(scale) });
        node.Add(role);
        node.Add(new AnimationCtrlBase { GetSkeleton = puppet, GetshadowObj = shadow, Param_Walk = walk });
        return node;
    }
}
