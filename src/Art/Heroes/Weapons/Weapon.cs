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
public sealed record Weapon(WeaponClass Class, PartDrawing Draw, Vector2 NearGrip, Vector2 FarGrip, Vector2 Muzzle);
