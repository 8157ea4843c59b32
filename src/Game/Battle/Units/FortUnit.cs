using System.Globalization;
using System.Numerics;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>
/// One of the two turrets beside the field. It attacks once each time the player or a battery lets it; its shots always
/// hit, and some bounce from monster to monster.
/// </summary>
public sealed class FortUnit : WeaponUnit
{
    readonly FortManager fortManager;

    public FortUnit(ILifeScope lifeScope, FortData fortData, RoleBase mRole)
        : base(lifeScope, mRole, fortData.ID.ToString(CultureInfo.InvariantCulture))
    {
        fortManager = lifeScope.Need<FortManager>();
        TeamID = SceneManager.TeamPlayer;
        ManualOperation = false;
        Load();
        Idle();
    }

    public override bool Automatic => false;

    public override float Atk => fortManager.Atk;
    public override float AtkCD => fortManager.AtkCD;
    public override int Atk_num => Turret.Atk_num;
    public override EAtkType Atk_type => Turret.Atk_type;
    public override EAtkCharacterization AtkCharacterization => Turret.Atk_method;
    public override int Atk_range => Unlimited;

    /// <summary>Whether one attack is allowed.</summary>
    public bool IsAllowed => ManualOperation;

    FortData Turret => fortManager.attribute;

    public void SetManualOperation(bool value) => ManualOperation = value;

    /// <summary>
    /// The manager counts real time. Turrets keep up with the battle all the same: else whoever speeds it up, with a
    /// battery for example, would be weaker against the clock of a boss.
    /// </summary>
    public override void OnUpdate(float deltaTime)
    {
        if (SceneManager.TimeScale.Value > 0)
            base.OnUpdate(deltaTime * SceneManager.TimeScale.Value);
    }

    /// <summary>Whoever takes its place may choose anybody.</summary>
    public override void Dispose()
    {
        base.Dispose();
        if (Enemy != null)
            Enemy.LockSoleID = Free;
    }

    protected override Template Bullet => fortManager.GetBullet();

    protected override float Volume(EEffectTriggerType type) => 0.25f;

    protected override float HitVolume(HitPoint hit) => hit.IsBounce ? 0.2f : 0.25f;

    protected override void Idle() => PlayLoop(Weapon.SkinName);

    protected override void IdentifyEnemy()
    {
        if (AtkCharacterization != EAtkCharacterization.Alternate && Enemy is { LockSoleID: Free } enemy)
            enemy.LockSoleID = SoleID;
    }

    protected override void AttackEnemy(HeroUnit enemy)
    {
        if (AtkCharacterization == EAtkCharacterization.PopUp)
            Bounce(enemy);
        else
            Shoot(enemy, 1, AtkAnchorIndex, DamageTo(enemy, AtkNum));
    }

    (bool IsCritical, float Damage) DamageTo(HeroUnit enemy, int shot) =>
        CalculateDamage(enemy, Ratio(shot), direct: true);

    /// <summary>A shot that flies on from its first target to others, as many as the turret has targets.</summary>
    void Bounce(HeroUnit first)
    {
        int number = AtkNum;
        int muzzle = AtkAnchorIndex;
        List<HeroUnit> met = [first];
        PopShot(Bullet, 1)
            .Play(MuzzleAt(muzzle), number, first.Role.Anchors[0], HitOn(first), FlyOn);

        Action<Vector3, int> HitOn(HeroUnit enemy)
        {
            float damage = DamageTo(enemy, number).Damage;
            bool isBounce = enemy != first;
            return (place, _) => Land(new HitPoint(enemy, muzzle, number, false, damage, place, isBounce));
        }

        void FlyOn(PropBase shot)
        {
            if (Atk_num < 2 || met.Count > Atk_num || FindFoe(met) is not { } next)
            {
                shot.NextTarget(null, number, null);
                return;
            }
            met.Add(next);
            PlayWEEffect(EEffectTriggerType.fire, muzzle);
            shot.NextTarget(next.Role.Anchors[0], number, HitOn(next));
        }
    }
}
