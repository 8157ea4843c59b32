using System.Globalization;
using System.Numerics;
using Brast;

namespace Marrowfel;

/// <summary>
/// One of the two turrets beside the field. It attacks once each time the player or a battery lets it; its shots always
/// hit, and some bounce from monster to monster.
/// </summary>
public sealed class FortUnit : WeaponUnit
{
    readonly FortManager fortManager;

    /// <summary>Whom each bouncing shot has hit.</summary>
    readonly Dictionary<PropBase, List<HeroUnit>> EnemyS = [];

    public FortUnit(ILifeScope lifeScope, FortData fortData, RoleBase mRole)
        : base(lifeScope, mRole, fortData.ID.ToString(CultureInfo.InvariantCulture))
    {
        fortManager = lifeScope.Need<FortManager>();
        TeamID = SceneManager.TeamPlayer;
        ManualOperation = false;
        Idle();
    }

    public override bool Automatic => false;
    public override float AtkCD => fortManager.AtkCD;
    public override float Atk => fortManager.Atk;
    public override int Atk_num => Turret.Atk_num;
    public override EAtkType Atk_type => Turret.Atk_type;
    public override int Atk_range => Unlimited;

    FortData Turret => fortManager.attribute;

    /// <summary>Whether one attack is allowed.</summary>
    public bool IsAllowed => ManualOperation;

    public void SetManualOperation(bool value) => ManualOperation = value;

    public override void HandleMessage(int msgID, object?[] args)
    {
        base.HandleMessage(msgID, args);
        if (msgID == SceneManager.MsgID_EquipChanged)
            Role.RefreshDisplay();
    }

    protected override float Volume(EEffectTriggerType type) => 0.25f;

    protected override void Idle() => PlayLoop(Weapon.SkinName);

    protected override void IdentifyEnemy()
    {
        if (Turret.Atk_method != EAtkCharacterization.Alternate && Enemy is { LockSoleID: -1 } enemy)
            enemy.LockSoleID = SoleID;
    }

    protected override void AttackEnemy(HeroUnit enemy)
    {
        var damage = CalculateDamage(enemy, Ratio(AtkNum), direct: true);
        if (Turret.Atk_method == EAtkCharacterization.PopUp)
            Bounce(enemy, damage.Damage);
        else
            Shoot(fortManager.GetBullet(), enemy, 1, AtkAnchorIndex, damage);
    }

    void Bounce(HeroUnit enemy, float damage)
    {
        var shot = PrefabPoolManager.PopPropByPrefab(fortManager.GetBullet());
        shot.Node.Under(Field.Node);
        shot.Node.Scale = Vector2.One;
        EnemyS[shot] = [enemy];
        int number = AtkNum;
        int muzzle = AtkAnchorIndex;
        shot.Play(MuzzleAt(muzzle), number, enemy.Role.Anchors[0], HitOn(enemy), Next, !IsForward);

        Action<Vector3, int> HitOn(HeroUnit target) => (place, _) =>
            Land(new HitPoint(target, muzzle, number, false, damage, place));

        // From hit to hit the shot seeks somebody new, as often as the turret has targets.
        void Next(PropBase _)
        {
            var hit = EnemyS[shot];
            var next = hit.Count < Atk_num ? FindFoe(hit) : null;
            if (next == null)
                EnemyS.Remove(shot);
            else
                hit.Add(next);
            shot.NextTarget(next?.Role.Anchors[0], number, next == null ? null : HitOn(next));
        }
    }
}
