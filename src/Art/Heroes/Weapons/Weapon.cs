using System.Numerics;

namespace Art;

/// <summary>Decides how a hero stands, holds and attacks.</summary>
public enum WeaponClass
{
    Saw,
    Pistol,
    Rifle,
}

/// <summary>A weapon, drawn pointing right from the hand that holds it. Hands and clips follow its points.</summary>
public sealed record Weapon(WeaponClass Class, PartDrawing Draw, Vector2 NearGrip, Vector2 FarGrip, Vector2 Muzzle)
{
    public static readonly Weapon ChainSaw = Saw(SawArt.Chain, 104);
    public static readonly Weapon SharkSaw = Saw(SawArt.Shark, 104);
    public static readonly Weapon LongSaw = Saw(SawArt.Long, 122);
    public static readonly Weapon DiscSaw = Saw(SawArt.Fork, 118) with
    {
        Wheel = SawArt.Disc,
        Hub = new Vector2(100, 0),
    };

    public static readonly Weapon Blaster = Pistol(PistolArt.Blaster, 68, -16);
    public static readonly Weapon Sprinkler = Pistol(PistolArt.Sprinkler, 82, -16);
    public static readonly Weapon CoilPistol = Pistol(PistolArt.Coil, 78, -16);
    public static readonly Weapon RayGun = Pistol(PistolArt.Ray, 86, -18);

    public static readonly Weapon Scout = Rifle(RifleArt.Scout, 144, -4);
    public static readonly Weapon Gramophone = Rifle(RifleArt.Gramophone, 158, -4);
    public static readonly Weapon BeamRifle = Rifle(RifleArt.Beam, 152, -4);
    public static readonly Weapon RailGun = Rifle(RifleArt.Rail, 148, -5);

    /// <summary>A part that never stops turning.</summary>
    public PartDrawing? Wheel { get; init; }

    public Vector2 Hub { get; init; }

    /// <summary>What a gun fires, drawn around its middle and flying to the left; else it is light.</summary>
    public Action<Pen>? Shot { get; init; }

    static Weapon Saw(PartDrawing draw, float reach) =>
        new(WeaponClass.Saw, draw, new Vector2(-2, 4), new Vector2(30, -19), new Vector2(reach, 0));

    static Weapon Pistol(PartDrawing draw, float muzzleX, float muzzleY) =>
        new(WeaponClass.Pistol, draw, new Vector2(-4, 6), new Vector2(4, 13), new Vector2(muzzleX, muzzleY));

    static Weapon Rifle(PartDrawing draw, float muzzleX, float muzzleY) =>
        new(WeaponClass.Rifle, draw, new Vector2(-2, 7), new Vector2(50, 6), new Vector2(muzzleX, muzzleY));
}
