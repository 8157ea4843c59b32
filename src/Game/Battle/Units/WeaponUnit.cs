using System.Numerics;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>A unit of the player's side: its weapon decides about clips, shots, sights and sounds.</summary>
public abstract class WeaponUnit(ILifeScope lifeScope, RoleBase view, string id) : HeroUnit(lifeScope, view, id)
{
    /// <summary>The first muzzle among the anchors of heroes and turrets.</summary>
    const int FirstMuzzle = 4;

    /// <summary>Which of several attacks is running; each has a sight of its own.</summary>
    int rangeIndex;

    protected WeaponConfig Weapon => ((RolePlayer)Role).WeaponConfig;

    protected override int AtkAnchorIndex => FirstMuzzle + (Weapon.BulletAnchorAdds.Length > 0 ? AtkNum : 0);

    protected override Template? Bullet => Weapon.BulletPrefab;

    /// <summary>How loud the weapon is at a moment of an attack.</summary>
    protected abstract float Volume(EEffectTriggerType type);

    protected virtual float HitVolume(HitPoint hit) => Volume(EEffectTriggerType.end);

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (Alive && EnemyValid && Weapon.LookAnchor != "")
            Animation.LookAt(Weapon.LookAnchor, Enemy!.Role.Anchors[0].WorldPosition);
    }

    protected float Ratio(int shot) => Weapon.HitsRatio[Math.Min(shot, Weapon.HitsRatio.Length - 1)];

    protected override string ChooseAttack()
    {
        if (Weapon.AnimNameS.Length == 0)
            return Weapon.AnimName;
        rangeIndex = App.Current.Random.Next(Weapon.AnimNameS.Length);
        return Weapon.AnimNameS[rangeIndex];
    }

    protected override void PlayWEEffect(EEffectTriggerType type, int atkAnchor)
    {
        string sound = type switch
        {
            EEffectTriggerType.start => Weapon.Fx_Start,
            EEffectTriggerType.fire => Weapon.Fx_Fire,
            _ => "",
        };
        float pitch = Weapon.Pitch * (0.95f + 0.1f * App.Current.Random.NextSingle());
        AudioManager.PlayFxOnce(sound, true, Volume(type), pitch);
        if (type != Weapon.Effect_WE_Trigger || WeaponSight() is not { } sight || Enemy == null)
            return;
        PlayEffect(
            sight, Weapon.AnimNameEffect, IsForward, InFront(MuzzleAt(atkAnchor)), InFront(Enemy.Role.Anchors[0]));
    }

    protected override void PlayHitEffect(HitPoint hit)
    {
        AudioManager.PlayFxOnce(Weapon.Fx_Hit, true, HitVolume(hit));
        var sight = Weapon.ParticleEffect_Hit != ""
            ? AssetsManager.AllSceneParticleEffectPair.GetValueOrDefault(Weapon.ParticleEffect_Hit)
            : Weapon.Effect_Hit;
        if (sight != null)
            PlayEffect(sight, HitClip(hit), !IsForward, HitPlace(hit));
    }

    /// <summary>A run in the gold dungeon only counts what its boss is dealt.</summary>
    protected override void Hurt(HitPoint hit)
    {
        DungeonManager.DamageAmount.Value += hit.Damage;
        if (DungeonManager.DungeonType.Value != EDungeonType.Gold)
            base.Hurt(hit);
    }

    /// <summary>Some hits are seen on the ground.</summary>
    Vector3 HitPlace(HitPoint hit)
    {
        if (Weapon.Effect_WE_Position != EEffectPositionType.food)
            return hit.Place;
        return InField(hit.Enemy.Role.AnimationCtrl.GetshadowObj) with { Z = hit.Place.Z };
    }

    string HitClip(HitPoint hit)
    {
        if (hit.Number < Weapon.AnimNameEffectHits.Length)
            return Weapon.AnimNameEffectHits[hit.Number];
        return hit.IsCritical ? Weapon.AnimNameEffectCritHit : Weapon.AnimNameEffectHit;
    }

    Template? WeaponSight() =>
        Weapon.ParticleEffect_WE.Length > 0
            ? AssetsManager.AllSceneParticleEffectPair.GetValueOrDefault(Weapon.ParticleEffect_WE[rangeIndex])
            : Weapon.Effect_WE;
}
