using System.Numerics;

namespace Marrowfel;

/// <summary>A shot that was decided when it left: whom it hits, how hard, and where it arrived.</summary>
public readonly record struct HitPoint(
    HeroUnit Enemy, int Muzzle, int Number, bool IsCritical, float Damage, Vector3 Place = default,
    bool IsBounce = false);
