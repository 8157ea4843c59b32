using System.Numerics;
using Brast;
using Host;
using Marrowfel.UI;
using Utility;

namespace Marrowfel;

/// <summary>A monster of a wave: an ordinary one, a boss or a treasure chest.</summary>
public sealed class MonsterHero : HeroUnit
{
    const int FirstMuzzle = 2;
    const float BossBulk = 1.7f;
    const string AttackSight = "tutong";
    const string HitSight = "animation";

    /// <summary>The chest that bursts in green; others do in blue.</summary>
    const string GreenChest = "BS_small_mainbox1_Ani";

    readonly MonsterAttribute attribute;
    readonly MonsterConfig monsterConfig;
    readonly MonsterStrength strength;
    readonly EnemyAtkModConfig atkMod;
    EnemyLvGuide? lvGuide;

    public MonsterHero(
        ILifeScope lifeScope, int soleID, RoleBase view, MonsterAttribute attribute, MonsterConfig config,
        MonsterStrength strength, bool dynamic) : base(lifeScope, view, attribute.ID)
    {
        this.attribute = attribute;
        this.strength = strength;
        this.dynamic = dynamic;
        monsterConfig = config;
        SoleID = soleID;
        LockSoleID = -1;
        TeamID = SceneManager.TeamMonster;
        InitialPos = new int2(config.InitialPos[0], config.InitialPos[1]);
        atkMod = AssetsManager.GetEnemyAtkMod(attribute.Atk_mod);
    }

    public override bool BossFlag => attribute.Type == EMonsterType.Boss;
    public override bool BoxFlag => attribute.Type == EMonsterType.Box;

    public override float AtkCD => attribute.AtkCD;
    public override float AtkSpeed => attribute.Atk_Speed;
    public override float Atk => strength.Atk * attribute.Atk_coefficient;
    public override float Defense => strength.Def * attribute.Def_coefficient;
    public override float DamageReduction => strength.Damage_reduction;
    public override float EnhancedDamage => strength.EnhancedDamage;
    public override float Crit => strength.Crit;
    public override float CritDamage => strength.Crit_damage;
    public override float CritResistRate => strength.CritResistRate;
    public override float Hit => strength.Hit;
    public override float Dodge => strength.Dodge;
    public override float Move_Speed => attribute.Move_Speed;
    public override int Atk_num => attribute.Atk_num;
    public override EAtkType Atk_type => attribute.Atk_type;
    public override int Atk_range => attribute.Atk_range;
    public override int AtkThreshold => attribute.AtkThreshold;
    public override int MaxThreshold => attribute.MaxThreshold;

    protected override float Size => attribute.Size;

    protected override float Bulk => AssetsManager.SkeletonBossAssetWithName.ContainsKey(attribute.Skin) ? BossBulk : 0;

    protected override int AtkAnchorIndex => FirstMuzzle + (atkMod.BulletAnchorAdds.Length > 0 ? AtkNum : 0);

    protected override string BackClip => atkMod.BackName != "" ? atkMod.BackName : base.BackClip;

    public override void CalculateHPMax() => HPMax = strength.Hp * attribute.Hp_coefficient;

    public override void SetLvGuide(EnemyLvGuide? lvGuide)
    {
        this.lvGuide = lvGuide;
        lvGuide?.SetValue(monsterConfig.Level);
    }

    /// <summary>The sign stands at the monster's feet.</summary>
    public override void RefreshLvGuidePos()
    {
        const float Below = 40;
        if (lvGuide == null || !Alive)
            return;
        PutAt(lvGuide.Node, Animation.GetPos());
        lvGuide.Node.Y -= Below;
    }

    protected override string ChooseAttack() => atkMod.AnimName[App.Current.Random.Next(atkMod.AnimName.Length)];

    protected override void AttackEnemy(HeroUnit enemy)
    {
        int shot = Math.Min(AtkNum, atkMod.HitsRatio.Length - 1);
        var damage = CalculateDamage(enemy, atkMod.HitsRatio[shot], direct: false);
        var bullet = AtkNum < atkMod.BulletPrefabS.Length ? atkMod.BulletPrefabS[AtkNum] : atkMod.BulletPrefab;
        Shoot(bullet, enemy, SideFlipX.X * Size, AtkAnchorIndex, damage);
    }

    protected override void PlayWEEffect(EEffectTriggerType type, int atkAnchor)
    {
        if (atkMod.Effect_Atk is not { } sight || type != atkMod.Effect_WE_Trigger || Enemy == null)
            return;
        PlayEffect(sight, AttackSight, IsForward, InFront(MuzzleAt(atkAnchor)), InFront(Enemy.Role.Anchors[0]));
    }

    protected override void PlayHitEffect(HitPoint hit)
    {
        if (atkMod.Effect_Hit is { } sight)
            PlayEffect(sight, atkMod.EffectName != "" ? atkMod.EffectName : HitSight, IsForward, hit.Place);
    }

    protected override void Die()
    {
        base.Die();
        Role.Node.Active = false;
        if (lvGuide != null)
            lvGuide.Node.Active = false;
        Burst();
        DropGoods();
        if (BossFlag)
            SceneManager.BossDie();
    }

    /// <summary>The wave is over when the last of them has vanished.</summary>
    void Burst()
    {
        var burst = PrefabPoolManager.PopDieEffect();
        burst.Node.Under(Field.Node);
        float size = SideFlipX.X * Size;
        var place = Role.Anchors[0].WorldPosition;
        if (BoxFlag)
            burst.Show(place, attribute.Skin == GreenChest ? "green" : "blue", size, DieCompleted);
        else
            burst.Show(place, BossFlag ? EDieType.Boss : EDieType.Enemy, size, DieCompleted);
    }

    void DropGoods()
    {
        if (!Scope.Need<CasinoManager>().CalculateDropItem(monsterConfig.DropOdds, monsterConfig.DropItem))
            return;
        Vector3[] way = [Role.Anchors[0].WorldPosition, Role.Node.WorldPosition];
        var drop = AssetsManager.MonsterDropPoolPair[monsterConfig.DropItem];
        var scene = Scope.Need<SceneExecutor>();
        for (int i = 0; i < drop.Item_id.Length; i++)
            scene.Invoke(
                SceneExecutor.Msg_SpawnProfitGizmo, [drop.Item_id[i], way, drop.EGoodsType[i], drop.Number[i], 0]);
    }

    void DieCompleted() => SceneManager.MonsterCountFinal.Value--;
}
