using Host;

namespace Marrowfel;

/// <summary>The weapon of a hero, a turret or the drone: its clips, shots, effects and sounds.</summary>
public class WeaponConfig : EquipConfig
{
    public Template? BulletPrefab { get; init; }

    /// <summary>The skin that the unit wears with it.</summary>
    public string SkinName { get; init; } = "";

    /// <summary>The attack's clip; one of several at random when <see cref="AnimNameS"/> has any.</summary>
    public string AnimName { get; init; } = "";
    public string[] AnimNameS { get; init; } = [];

    /// <summary>The bone that shots leave from, and more of them for several shots.</summary>
    public string BulletAnchor { get; init; } = "";
    public string[] BulletAnchorAdds { get; init; } = [];

    /// <summary>The part of the damage that each hit of an attack does.</summary>
    public float[] HitsRatio { get; init; } = [1];

    /// <summary>The weapon's own effect, its clip and the moment at which it plays.</summary>
    public Template? Effect_WE { get; init; }
    public string AnimNameEffect { get; init; } = "";
    public EEffectTriggerType Effect_WE_Trigger { get; init; }
    public EEffectPositionType Effect_WE_Position { get; init; } = EEffectPositionType.thorax;

    /// <summary>Particles in place of the effect, one for each clip of <see cref="AnimNameS"/>.</summary>
    public string[] ParticleEffect_WE { get; init; } = [];

    public Template? Effect_Hit { get; init; }
    public string ParticleEffect_Hit { get; init; } = "";

    /// <summary>
    /// The clip of a hit: one for each shot of an attack, or the usual one and that of a critical hit.
    /// </summary>
    public string[] AnimNameEffectHits { get; init; } = [];
    public string AnimNameEffectHit { get; init; } = "";
    public string AnimNameEffectCritHit { get; init; } = "";

    /// <summary>The pitch of its sounds; each shot is a little off, or they would rattle.</summary>
    public float Pitch { get; init; } = 1;

    public string Fx_Start { get; init; } = "";
    public string Fx_Fire { get; init; } = "";
    public string Fx_Hit { get; init; } = "";

    /// <summary>The bone that turns towards the target.</summary>
    public string LookAnchor { get; init; } = "";
}
