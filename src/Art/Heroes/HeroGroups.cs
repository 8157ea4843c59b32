using System.Numerics;

namespace Art;

/// <summary>A drawing on a bone.</summary>
readonly record struct HeroPart(string Bone, Action<Pen> Draw);

/// <summary>All drawings of a hero in the rest pose, back to front. Parts of one group have no line between them.</summary>
sealed class HeroGroups(Wearer who, HeroSkeleton bones)
{
    static readonly HeroPart[] Nothing = [];

    public IEnumerable<HeroPart[]> All => new[]
    {
        FromHip("tail", who.Hero.Head.Tail),
        FromHip(who.Costume.BackItem.Swings ? "cloth" : "hip", who.Costume.BackItem.Draw),
        OnHead("head", who.Headwear.Back),
        OnHead("hair", who.Hero.Hair.Back),
        Arm("far", isNear: false),
        Leg("far", isNear: false),
        Leg("near", isNear: true),
        FromHip("hip", who.Costume.Outfit.Torso),
        Head(),
        OnHead("head", who.HairFront),
        OnHead("head", who.Headwear.Front),
        Weapon(),
        Arm("near", isNear: true),
    }.Where(group => group.Length > 0);

    HeroPart[] FromHip(string bone, PartDrawing? draw) => draw == null ? Nothing : [Part(bone, "hip", pen => draw(pen, who))];

    HeroPart[] OnHead(string bone, PartDrawing? draw) =>
        draw == null ? Nothing : [Part(bone, "head", pen => draw(pen, who), who.Hero.Build.Head)];

    HeroPart[] Head() =>
    [
        .. OnHead("head", who.Hero.Head.Skull),
        .. OnHead("head", (pen, _) => who.Hero.Head.Features(pen, who, Expression.Rest)),
    ];

    HeroPart[] Weapon()
    {
        var at = bones.Place("weapon");
        var along = bones.Place("weapon", 1) - at;
        float turn = MathF.Atan2(along.Y, along.X) * 180 / MathF.PI;
        return [new("weapon", pen => pen.At(at.X, at.Y, turn, () => who.Hero.Weapon.Draw(pen, who)))];
    }

    HeroPart[] Arm(string side, bool isNear)
    {
        var shoulder = bones.Place($"{side}Upper");
        var elbow = bones.Place($"{side}Lower");
        var hand = bones.Place($"{side}Hand");
        return
        [
            new($"{side}Upper", pen => Limbs.UpperArm(pen, who, shoulder, elbow, isNear)),
            new($"{side}Lower", pen => Limbs.LowerArm(pen, who, elbow, hand, isNear)),
        ];
    }

    HeroPart[] Leg(string side, bool isNear)
    {
        var hip = bones.Place($"{side}Thigh");
        var knee = bones.Place($"{side}Shin");
        var sole = bones.Place($"{side}Foot");
        var ankle = sole - new Vector2(0, 22);
        return
        [
            new($"{side}Thigh", pen => Limbs.Leg(pen, who, hip, knee, 18, 16, isNear)),
            new($"{side}Shin", pen => Limbs.Leg(pen, who, knee, ankle, 16, 14, isNear)),
            Part($"{side}Foot", $"{side}Foot", pen => Limbs.Boot(pen, who, isNear)),
        ];
    }

    /// <summary>A drawing that moves with one bone and is drawn from another.</summary>
    HeroPart Part(string bone, string from, Action<Pen> draw, float scale = 1)
    {
        var at = bones.Place(from);
        return new(bone, pen => pen.At(at.X, at.Y, 0, () => draw(pen), scale));
    }
}
