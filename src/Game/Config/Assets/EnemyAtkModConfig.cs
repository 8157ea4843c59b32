using Host;

namespace Marrowfel;

/// <summary>How a monster attacks.</summary>
public sealed class EnemyAtkModConfig
{
    /// <summary>The name by which monsters refer to it.</summary>
    public required string Name { get; init; }

    public Template? BulletPrefab { get; init; }

    /// <summary>One for each shot of an attack, where they differ.</summary>
    public Template[] BulletPrefabS { get; init; } = [];

    /// <summary>The clip that sends shots, where the others are blows; empty when all do.</summary>
    public string BulletClip { get; init; } = "";

    /// <summary>The bone that shots leave from, and more of them for several shots.</summary>
    public string BulletAnchor { get; init; } = "";
    public string[] BulletAnchorAdds { get; init; } = [];

    public Template? Effect_Atk { get; init; }
    public EEffectTriggerType Effect_WE_Trigger { get; init; }

    /// <summary>The attack's clips.</summary>
    public string[] AnimName { get; init; } = [];

    /// <summary>The clip when the monster is hit; the unit's own when empty.</summary>
    public string BackName { get; init; } = "";

    /// <summary>The clip of the attack's effect.</summary>
    public string EffectName { get; init; } = "";
    public Template? Effect_Hit { get; init; }

    /// <summary>The pitch at which its kind cries.</summary>
    public float Pitch { get; init; } = 1;

    /// <summary>The part of the damage that each hit of an attack does.</summary>
    public float[] HitsRatio { get; init; } = [1];
}
