using System.Numerics;
using Host;

namespace Marrowfel;

// From the wind-up of an attack to the hits that it lands, and what hits do to the unit itself.
partial class HeroUnit
{
    /// <summary>Seconds that a unit needs after it was knocked back.</summary>
    const float StaggerTime = 0.3f;

    /// <summary>How far numbers and effects of a hit lie in front of the unit.</summary>
    const float HitDepth = 0.05f;
    protected const float EffectDepth = 0.65f;

    readonly DamageRules damageRules;
    readonly List<HeroUnit> enemyList = [];
    bool attacking;
    bool damageTakening;
    bool delayed;
    float delayedtime;
    float atkTimmer;

    public virtual float AtkCD => 1;
    public virtual float AtkSpeed => 1;
    public virtual float Atk => 0;
    public virtual float Defense => 0;
    public virtual float DamageReduction => 0;
    public virtual float EnhancedDamage => 0;
    public virtual float Crit => 0;
    public virtual float CritDamage => 0;
    public virtual float CritResistRate => 0;
    public virtual float Hit => 0;
    public virtual float Dodge => 0;

    /// <summary>How many of its hits it takes to knock back a unit, and what it bears itself.</summary>
    public virtual int AtkThreshold => 0;
    public virtual int MaxThreshold => 0;

    /// <summary>Pressure of the hits since the last knock-back.</summary>
    public int OnThreshold { get; set; }

    /// <summary>One attack is allowed to a unit that doesn't attack by itself.</summary>
    protected bool ManualOperation { get; set; } = true;

    /// <summary>Shots of this attack until now.</summary>
    protected int AtkNum { get; private set; }

    /// <summary>The muzzle of the next shot among the view's anchors.</summary>
    protected abstract int AtkAnchorIndex { get; }

    bool IsStaggered => damageTakening || delayed;

    /// <summary>Shows that it was hit, and is knocked back when it was too much.</summary>
    public virtual void OnHit()
    {
        Animation.PlayAnimation(AnimationCtrlBase.Param_OnHit, null, false, 1);
        bool isSteady = OnThreshold < MaxThreshold && dynamic;
        if (attacking || isSteady || !Alive || !Fighting)
            return;
        OnThreshold = 0;
        HeroState.Value = EHeroState.Back;
    }

    /// <summary>The clip of an attack, chosen anew each time.</summary>
    protected abstract string ChooseAttack();

    /// <summary>Sends a shot to a target.</summary>
    protected abstract void AttackEnemy(HeroUnit enemy);

    /// <summary>Sounds and sights of the weapon.</summary>
    protected virtual void PlayWEEffect(EEffectTriggerType type, int atkAnchor)
    {
    }

    /// <summary>The sight of a hit.</summary>
    protected virtual void PlayHitEffect(HitPoint hit)
    {
    }

    /// <summary>After a hit has hurt somebody.</summary>
    protected virtual void Skill(float damageValue)
    {
    }

    protected virtual void Attack()
    {
        AtkNum = 0;
        attacking = true;
        PlayWEEffect(EEffectTriggerType.start, AtkAnchorIndex);
        string clip = ChooseAttack();
        float interval = AtkCD / AtkSpeed;
        float length = Animation.GetAnimDuration(clip);
        Animation.PlayAnimation(clip, AttackCompleted, false, length > interval ? length / interval : 1);
    }

    protected void AttackCompleted() => attacking = false;

    /// <summary>The animation strikes: a shot at every target.</summary>
    protected virtual void AttackFire()
    {
        PlayWEEffect(EEffectTriggerType.fire, AtkAnchorIndex);
        enemyList.Clear();
        enemyList.Add(Enemy!);
        while (enemyList.Count < Atk_num && FindFoe(enemyList) is { } another)
            enemyList.Add(another);
        foreach (var enemy in enemyList)
            AttackEnemy(enemy);
        AtkNum++;
    }

    /// <summary>What a hit would do; luck is drawn when the shot leaves.</summary>
    protected (bool IsCritical, float Damage) CalculateDamage(HeroUnit enemy, float atkRatio, bool direct)
    {
        var result = damageRules.Hit(this, enemy, atkRatio, direct);
        if (result.Damage > 0)
            enemy.OnThreshold += AtkThreshold;
        return result;
    }

    /// <summary>Sends a shot, or hits at once without one.</summary>
    protected void Shoot(
        Template? bullet, HeroUnit enemy, float size, int muzzle, (bool IsCritical, float Damage) damage)
    {
        var hit = new HitPoint(enemy, muzzle, AtkNum, damage.IsCritical, damage.Damage);
        if (bullet == null)
        {
            Land(hit with { Place = BodyPoint(enemy) });
            return;
        }
        var shot = PrefabPoolManager.PopPropByPrefab(bullet);
        shot.Node.Under(Field.Node);
        shot.Node.Scale = new Vector2(size);
        shot.Play(MuzzleAt(muzzle), AtkNum, enemy.Role.Anchors[0],
            (place, _) => Land(hit with { Place = place }), null, !IsForward);
    }

    /// <summary>A view with too few muzzles uses its last one.</summary>
    protected Node MuzzleAt(int index) => Role.Anchors[Math.Min(index, Role.Anchors.Length - 1)];

    /// <summary>The shot has arrived. After the fight it hurts nobody.</summary>
    protected void Land(HitPoint hit)
    {
        PlayWEEffect(EEffectTriggerType.end, hit.Muzzle);
        hit = hit with { Place = hit.Place with { Z = hit.Place.Z - HitDepth } };
        if (hit.Damage > 0)
        {
            hit.Enemy.OnHit();
            PlayHitEffect(hit);
        }
        if (SceneManager.SceneState.Value != ESceneState.Fighting || !hit.Enemy.Alive)
            return;
        ShowDamage(hit);
        hit.Enemy.HP.Value -= hit.Damage;
        Skill(hit.Damage);
    }

    /// <summary>The clip that shows a knock-back; the unit fights on a moment after it.</summary>
    protected virtual void DamageTaken()
    {
        if (moveTween != null)
            moveTween.Speed = 0;
        attacking = false;
        delayed = false;
        delayedtime = 0;
        damageTakening = true;
        if (Animation.GetAnimDuration(BackClip) > 0)
            Animation.PlayAnimation(BackClip, DamageTakenCompleted, false, 1);
        else
            DamageTakenCompleted();
    }

    protected virtual string BackClip => AnimationCtrlBase.Param_Back;

    /// <summary>An effect in the field, scaled like a unit that looks to a side.</summary>
    protected void PlayEffect(Template effect, string clip, bool isForward, params ReadOnlySpan<Vector3> path)
    {
        var sight = PrefabPoolManager.PopEffectByPrefab(effect);
        sight.Node.Under(Field.Node);
        sight.Node.Scale = (isForward ? SideForward : SideFlipX) * Size;
        sight.Play(clip, path);
    }

    protected Vector3 InFront(Node anchor)
    {
        var place = InField(anchor);
        return place with { Z = place.Z - EffectDepth };
    }

    void ShowDamage(HitPoint hit)
    {
        if (hit.Enemy.DemageCtrl is not { } numbers)
            return;
        numbers.Node.Position = hit.Place;
        numbers.Show(TeamID == SceneManager.TeamMonster, hit.IsCritical, IsForward, (int)hit.Damage);
    }

    void DamageTakenCompleted()
    {
        if (!damageTakening)
            return;
        damageTakening = false;
        delayed = true;
        delayedtime = 0;
    }

    void StepStagger(float deltaTime)
    {
        if (!delayed)
            return;
        delayedtime += deltaTime;
        if (delayedtime < StaggerTime)
            return;
        delayed = false;
        if (moveTween != null)
            moveTween.Speed = SceneManager.TimeScale.Value;
        HeroState.Value = moving ? EHeroState.Walk : EHeroState.Idle;
    }

    void ForgetAttack()
    {
        attacking = false;
        damageTakening = false;
        delayed = false;
    }
}
