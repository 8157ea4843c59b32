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
    /// <summary>A part that never stops turning.</summary>
    public PartDrawing? Wheel { get; init; }

    public Vector2 Hub { get; init; }

    /// <summary>What a gun fires, drawn around its middle and flying to the left; else it is light.</summary>
    public Action<Pen>? Shot { get; init; }
}
