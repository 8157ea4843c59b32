using Brast;
using Host;
using Utility;

namespace Marrowfel;

/// <summary>The drone: it flies with the team, can't be hit, and fires bursts from two barrels.</summary>
public sealed class PetHero : WeaponUnit
{
    const int NumOfATK = 4;
    const int Barrels = 2;
    const float VolleyTime = 0.1f;

    readonly PetData row;
    readonly RolePetSaveData record;
    readonly List<Tween> volleys = [];

    public PetHero(ILifeScope lifeScope, RoleBase view, PetData row, int2 initPos) : base(lifeScope, view, row.ID)
    {
        this.row = row;
        InitialPos = initPos;
        TeamID = SceneManager.TeamPet;
        record = lifeScope.Need<RoleDataManager>().GetPetRoleData(row.ID);
    }

    public override bool Invisible => true;

    public override float AtkSpeed => row.Atk_Speed;
    public override float Atk => row.Atk + row.Atk_gown_cf * record.Level;
    public override float DamageReduction => row.Damage_reduction;
    public override float Crit => row.Crit;
    public override float CritDamage => row.Crit_damage;
    public override float Hit => row.Hit;
    public override float Dodge => row.Dodge;
    public override float Move_Speed => row.Move_Speed;
    public override int Atk_num => row.Atk_num;
    public override EAtkType Atk_type => row.Atk_type;
    public override int Atk_range => row.Atk_range;

    protected override int AtkAnchorIndex => 0;

    public override void OnHit()
    {
    }

    public override void Dispose()
    {
        base.Dispose();
        EndVolleys();
    }

    protected override float Volume(EEffectTriggerType type) => 1;

    protected override void TimeScaleChanged(float value)
    {
        base.TimeScaleChanged(value);
        foreach (var volley in volleys)
            volley.Speed = value;
    }

    /// <summary>It hovers, wherever it goes.</summary>
    protected override void Walk() => PlayLoop(AnimationCtrlBase.Param_Idle);

    protected override void Attack()
    {
        EndVolleys();
        base.Attack();
    }

    protected override void AttackEnemy(HeroUnit enemy)
    {
        const float Share = 1f / (NumOfATK * Barrels);
        for (int i = 0; i < NumOfATK; i++)
        {
            var damage = CalculateDamage(enemy, Share, direct: false);
            var volley = Tweens.Wait(i * VolleyTime, () =>
            {
                for (int barrel = 0; barrel < Barrels; barrel++)
                    Shoot(Weapon.BulletPrefab, enemy, 1, barrel, damage);
            });
            volley.Speed = SceneManager.TimeScale.Value;
            volleys.Add(volley);
        }
    }

    void EndVolleys()
    {
        foreach (var volley in volleys)
            volley.Kill();
        volleys.Clear();
    }
}
