using System.Numerics;
using Host;

namespace Art;

/// <summary>
/// The bones of a hero. Clips move hip, head, weapon and feet; arms and legs reach for them, so that one set of
/// clips serves every weapon and build. Drawings use the measures of the standard hero, the rig has the real size.
/// </summary>
sealed class HeroSkeleton
{
    const float UpperArm = 33;
    const float LowerArm = 31;
    const float Ankle = -22;

    readonly Rig rig;
    readonly float size;

    public HeroSkeleton(Rig rig, Hero hero)
    {
        this.rig = rig;
        size = hero.Build.Size;
        float width = hero.Build.Width;
        float hip = -46 * hero.Build.Legs - 14;
        float leg = ((Ankle - hip) / 2 + 1.5f) * (1 + hero.Build.Bow);
        var (weapon, turn) = Hold(hero.Weapon.Class);
        Add("root", null, 0, 0);
        Add("hip", "root", 0, hip);
        Add("cloth", "hip", -8, -60);
        Add("tail", "hip", -20, -4);
        Add("head", "hip", 2, -66);
        Add("hair", "head", -40, -86);
        Add("weapon", "root", weapon.X, weapon.Y + hip + 60, turn);
        Add("wheel", "weapon", hero.Weapon.Hub.X, hero.Weapon.Hub.Y);
        Add("muzzle", "weapon", hero.Weapon.Muzzle.X, hero.Weapon.Muzzle.Y);
        Add("nearHand", "weapon", hero.Weapon.NearGrip.X, hero.Weapon.NearGrip.Y);
        Add("farHand", "weapon", hero.Weapon.FarGrip.X, hero.Weapon.FarGrip.Y);
        Add("nearFoot", "root", -17 * width * hero.Build.Stance, 0);
        Add("farFoot", "root", 19 * width * hero.Build.Stance, 0);
        if (hero.Drops is { } drop)
            AddDrop(drop);
        for (int i = 0; i < hero.Companions.Count; i++)
            AddCompanion(hero.Companions[i], i, i / (float)hero.Companions.Count);
        AddLimb("farUpper", "farLower", new Vector2(22 * width, -54), "farHand", 0, UpperArm, LowerArm, true);
        AddLimb("nearUpper", "nearLower", new Vector2(-21 * width, -54), "nearHand", 0, UpperArm, LowerArm, true);
        AddLimb("farThigh", "farShin", new Vector2(12 * width, 0), "farFoot", Ankle, leg, leg, false);
        AddLimb("nearThigh", "nearShin", new Vector2(-12 * width, 0), "nearFoot", Ankle, leg, leg, hero.Build.Bow > 0);
    }

    public static string Companion(int number, bool isNear) => $"companion {number} {(isNear ? "near" : "far")}";

    /// <summary>Where drawings find a bone, or a point near it, in the rest pose.</summary>
    public Vector2 Place(string bone, float x = 0, float y = 0) => rig.RestPoint(bone, new Vector2(x, y) * size) / size;

    /// <summary>The weapon's place above the ground and its turn.</summary>
    static (Vector2 Place, float Turn) Hold(WeaponClass weapon) => weapon switch
    {
        WeaponClass.Saw => (new Vector2(28, -72), -16),
        WeaponClass.Pistol => (new Vector2(50, -86), -4),
        _ => (new Vector2(30, -82), -5),
    };

    /// <summary>It has no parent, so that a fall can throw it anywhere; see <see cref="HeroClips"/>.</summary>
    void AddDrop(Drop drop)
    {
        var at = Place(drop.IsOnHead ? "head" : "hip", drop.X, drop.Y);
        Add("drop", null, at.X, at.Y);
    }

    /// <summary>One that goes behind the hero has two bones, of which one is seen.</summary>
    void AddCompanion(Companion companion, int number, float start)
    {
        var orbit = new Orbit(companion.RadiusX * size, companion.RadiusY * size, companion.Seconds, start);
        var (sin, cos) = MathF.SinCos(start * MathF.Tau);
        var middle = Place("hip", companion.X, companion.Y);
        var at = (middle + new Vector2(companion.RadiusX * cos, companion.RadiusY * sin)) * size;
        bool? isNear = companion.GoesBehind ? true : null;
        rig.AddOrbit(Companion(number, isNear: true), at.X, at.Y, orbit with { IsNear = isNear });
        if (companion.GoesBehind)
            rig.AddOrbit(Companion(number, isNear: false), at.X, at.Y, orbit with { IsNear = false });
    }

    void Add(string bone, string? parent, float x, float y, float turn = 0) =>
        rig.Add(bone, parent, x * size, y * size, turn);

    void AddLimb(string upper, string lower, Vector2 joint, string to, float goal, float a, float b, bool bend) =>
        rig.AddReach(upper, lower, "hip", joint * size, to, new Vector2(0, goal * size), a * size, b * size, bend);
}
