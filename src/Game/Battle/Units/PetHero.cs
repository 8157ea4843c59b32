using Brast;
using Utility;

namespace Marrowfel;

/// <summary>The drone: it flies with the team, can't be hit, and fires bursts from two barrels.</summary>
public sealed class PetHero : WeaponUnit
{
    const int NumOfATK = 4;
    const int Barrels = 2;

    /// <summary>Seconds between two volleys of a burst.</summary>
    const float VolleyTime = 0.1f;

    readonly PetData row;
    readonly RoleDataManager roleDataManager;
    readonly List<Volley> volleys = [];

    public PetHero(ILifeScope lifeScope, RoleBase view, PetData row, int2 initPos) : base(lifeScope, view, row.ID)
    {
        this.row = row;
        InitialPos = initPos;
        TeamID = SceneManager.TeamPet;
        roleDataManager = lifeScope.Need<RoleDataManager>();
    }

    public override bool Invisible => true;

    public override float Atk => roleDataManager.GetPetAtk(row.ID);
    public override float AtkSpeed => row.Atk_Speed;
    public override float Hit => row.Hit;
    public override float Dodge => row.Dodge;
    public override float Crit => row.Crit;
    public override float CritDamage => row.Crit_damage;
    public override float DamageReduction => row.Damage_reduction;
    public override int Atk_num => row.Atk_num;
    public override EAtkType Atk_type => row.Atk_type;
    public override int Atk_range => row.Atk_range;
    public override float Move_Speed => row.Move_Speed;

    protected override int AtkAnchorIndex => 0;

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        for (int i = volleys.Count - 1; i >= 0; i--)
        {
            var volley = volleys[i] with { Wait = volleys[i].Wait - deltaTime };
            volleys[i] = volley;
            if (volley.Wait > 0)
                continue;
            volleys.RemoveAt(i);
            Fire(volley);
        }
    }

    protected override float Volume(EEffectTriggerType type) => 1;

    /// <summary>It hovers, wherever it goes.</summary>
    protected override void Walk() => Idle();

    protected override void Run() => Idle();

    /// <summary>Each volley has luck of its own.</summary>
    protected override void AttackEnemy(HeroUnit enemy)
    {
        const float Share = 1f / (NumOfATK * Barrels);
        for (int i = 0; i < NumOfATK; i++)
            volleys.Add(new Volley(enemy, i * VolleyTime, CalculateDamage(enemy, Share, direct: false)));
    }

    void Fire(Volley volley)
    {
        for (int barrel = 0; barrel < Barrels; barrel++)
            Shoot(volley.Enemy, 1, barrel, volley.Damage);
    }

    /// <summary>Shots that leave in so many seconds of the fight.</summary>
    readonly record struct Volley(HeroUnit Enemy, float Wait, (bool IsCritical, float Damage) Damage);
}
