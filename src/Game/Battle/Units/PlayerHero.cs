using System.Globalization;
using Brast;
using Utility;

namespace Marrowfel;

/// <summary>A hero of the team. What the player buys during a fight counts at once.</summary>
public sealed class PlayerHero : WeaponUnit
{
    /// <summary>What the hero on loan does with each attack, whatever its level.</summary>
    const float LoanDamage = 3400;

    // The sight of a hero who heals by fighting: before and behind.
    const string AddHp = "TX_AddHp_skel";
    const string AddHpQ = "qian";
    const string AddHpH = "hou";

    readonly RoleData row;
    readonly RoleSaveData record;
    readonly RoleAttribute gains;
    readonly AdBuffManager adBuffManager;

    /// <summary>Was hurt badly enough to heal by fighting.</summary>
    bool trigger;

    public PlayerHero(ILifeScope lifeScope, RoleBase view, RoleData row, int2 initPos, bool dynamic)
        : base(lifeScope, view, row.ID)
    {
        this.row = row;
        this.dynamic = dynamic;
        InitialPos = initPos;
        TeamID = SceneManager.TeamPlayer;
        SoleID = int.Parse(row.ID, CultureInfo.InvariantCulture);
        var heroes = lifeScope.Need<RoleDataManager>();
        record = heroes.GetRoleSaveData(row.ID);
        gains = heroes.GetRoleAttribute(row.ID);
        adBuffManager = lifeScope.Need<AdBuffManager>();
        Animation.IsCalm = true;
    }

    public override float AtkCD => row.AtkCD;
    public override float AtkSpeed => row.Atk_Speed + gains.AtkSpeed;
    public override float Atk =>
        (1 + adBuffManager.atkBuff) * gains.AtkPercent * (row.Atk * Growth + MathF.Truncate(gains.ATK));
    public override float Defense => gains.DefPercent * (row.Def * Growth + MathF.Truncate(gains.Def));
    public override float DamageReduction => row.Damage_reduction + gains.DamageReduction;
    public override float EnhancedDamage => gains.EnhancedDamage;
    public override float Crit => row.Crit + gains.CRITRate;
    public override float CritDamage => row.Crit_damage + gains.CRITDamage;
    public override float CritResistRate => gains.CritResistRate;
    public override float Hit => row.Hit + gains.Hit;
    public override float Dodge => row.Dodge + gains.Dodge;
    public override float Move_Speed => row.Move_Speed;
    public override int Atk_num => record.Targets(row);
    public override EAtkType Atk_type => row.Atk_type;
    public override int Atk_range => row.Atk_range;
    public override int AtkThreshold => row.AtkThreshold;
    public override int MaxThreshold => row.MaxThreshold;

    bool IsOnLoan => ID == SceneManager.firstBuyRoleID
        && Scope.Need<TutorialManager>().TutorialSaveData.OnFirstBuy == TutorialSaveData.OnLoan;

    float Growth => AssetsManager.UpgradeConfigs[record.Level - 1].coefficient;

    public override void CalculateHPMax() =>
        HPMax = (1 + adBuffManager.hpBuff) * gains.HpPercent * (row.Hp * Growth + MathF.Truncate(gains.HP));

    public override void Ready(float hpValue)
    {
        trigger = false;
        base.Ready(hpValue);
    }

    public override void HandleMessage(int msgID, object?[] args)
    {
        base.HandleMessage(msgID, args);
        if (msgID == SceneManager.MsgID_EquipChanged && Alive)
            Dress((List<EEquipType>)args[0]!);
        if (msgID == SceneManager.MsgID_AttributeChanged && Fighting)
        {
            CalculateHPMax();
            OnHPChanged(MathF.Min(HP.Value, HPMax));
        }
    }

    protected override void OnHPChanged(float value)
    {
        Animation.IsInDanger = IsInDanger;
        base.OnHPChanged(value);
    }

    protected override float Volume(EEffectTriggerType type) =>
        type == EEffectTriggerType.start && record.characterType == ERoleType.RolePistol ? 0.4f : 0.7f;

    protected override void Run() => PlayLoop(AnimationCtrlBase.Param_Run);

    protected override void AttackEnemy(HeroUnit enemy)
    {
        float ratio = Ratio(AtkNum);
        var damage = CalculateDamage(enemy, ratio, direct: false);
        if (IsOnLoan)
            damage.Damage = LoanDamage * ratio;
        Shoot(enemy, 1, AtkAnchorIndex, damage);
    }

    protected override void Hurt(HitPoint hit)
    {
        base.Hurt(hit);
        Skill(hit.Damage);
    }

    /// <summary>Another weapon has to be drawn first.</summary>
    void Dress(List<EEquipType> pieces)
    {
        Role.RefreshDisplay();
        if (pieces.Contains(EEquipType.Weapon))
            InterruptAttack();
    }

    /// <summary>Once hurt below a share, the hero heals by a part of what it does, if it has learnt that.</summary>
    void Skill(float damageValue)
    {
        var (has, threshold, ratio) = record.HasMinHp();
        trigger |= has && HP.Value / HPMax <= threshold;
        if (!trigger || !Alive)
            return;
        HP.Value = MathF.Min(HPMax, HP.Value + ratio * damageValue);
        if (!AssetsManager.AllSceneEffectPair.TryGetValue(AddHp, out var sight))
            return;
        var ground = InField(Animation.GetshadowObj);
        PlayEffect(sight, AddHpQ, IsForward, ground with { Z = ground.Z - EffectDepth });
        PlayEffect(sight, AddHpH, IsForward, ground);
    }

    protected override void Die()
    {
        base.Die();
        AudioManager.PlayFxOnce(AudioManager.Se_fallen, sceneFlag: true);
        foreach (var friend in SceneManager.HeroUnits.Values)
            if (friend is PlayerHero { Alive: true } witness)
                witness.Animation.Glance(Animation.GetPos());
        if (Animation.GetAnimDuration(AnimationCtrlBase.Param_SkelDie) > 0)
            Animation.PlayAnimation(AnimationCtrlBase.Param_SkelDie, DieCompleted, false, 1);
        else
            DieCompleted();
    }

    /// <summary>The last one's end leads to the next stage, which must know by then who fell.</summary>
    void DieCompleted()
    {
        PopDust(out var place).Show(place, EDieType.Role, SideFlipX.X, null);
        Role.Node.Active = false;
        SceneManager.DieRoleID.Add(ID);
        SceneManager.RoleCountFinal.Value--;
    }
}
