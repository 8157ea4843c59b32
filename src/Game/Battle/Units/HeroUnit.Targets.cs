using System.Numerics;
using Host;
using Utility;

namespace Marrowfel;

// Whom a unit fights, and how it gets there.
partial class HeroUnit
{
    /// <summary>Hits from anywhere; also the distance of whoever can't be reached.</summary>
    protected const int Unlimited = int.MaxValue;

    /// <summary>Units of one column stand too close to hit each other unless so many rows are between them.</summary>
    const int ColumnReach = 3;

    static readonly List<HeroUnit> nobody = [];

    public virtual int Atk_num => 1;
    public virtual EAtkType Atk_type => EAtkType.Closer;
    public virtual int Atk_range => 1;

    /// <summary>Its target until one of them falls.</summary>
    public HeroUnit? Enemy { get; private set; }

    protected bool EnemyValid => Enemy is { Alive: true };

    /// <summary>After the search for a target.</summary>
    protected virtual void IdentifyEnemy()
    {
    }

    static int LengthGrid(int2 from, int2 to)
    {
        int columns = Math.Abs(from.x - to.x);
        int rows = Math.Abs(from.y - to.y);
        return columns == 0 && rows < ColumnReach ? Unlimited : Math.Max(columns, rows);
    }

    bool IsFoe(HeroUnit unit) =>
        unit.Alive && !unit.Invisible
        && (unit.TeamID == SceneManager.TeamMonster) != (TeamID == SceneManager.TeamMonster);

    void ChooseEnemy()
    {
        if (Atk_type == EAtkType.HpMin)
            Enemy = FindWeakestFree() ?? Enemy;
        else
            Enemy = FindFoe(nobody) ?? Enemy;
    }

    /// <summary>Turrets share the work: each takes somebody that no other has chosen, unless one monster is left.</summary>
    HeroUnit? FindWeakestFree()
    {
        HeroUnit? weakest = null;
        float least = float.MaxValue;
        foreach (var unit in SceneManager.HeroUnits.Values)
        {
            if (!IsFoe(unit))
                continue;
            if (unit.LockSoleID == -1 && unit.HP.Value < least)
            {
                least = unit.HP.Value;
                weakest = unit;
            }
            else if (SceneManager.MonsterCount.Value == 1)
                weakest = unit;
        }
        return weakest;
    }

    /// <summary>The best foe by the unit's taste, without those that it has already.</summary>
    protected HeroUnit? FindFoe(List<HeroUnit> without)
    {
        HeroUnit? best = null;
        float bestValue = float.MaxValue;
        foreach (var unit in SceneManager.HeroUnits.Values)
        {
            if (!IsFoe(unit) || without.Contains(unit))
                continue;
            float value = Atk_type switch
            {
                EAtkType.Far => -(float)LengthGrid(Pos, unit.Pos),
                EAtkType.HpMin => unit.HP.Value,
                _ => LengthGrid(Pos, unit.Pos),
            };
            if (value >= bestValue)
                continue;
            bestValue = value;
            best = unit;
        }
        return best;
    }

    /// <summary>Walks into range, then attacks whenever it is ready.</summary>
    void Engage()
    {
        if (IsStaggered)
            return;
        if (!dynamic)
        {
            StopMoving();
            HeroState.Value = EHeroState.Idle;
            return;
        }
        if (EnemyValid && Atk_range != Unlimited && LengthGrid(Pos, Enemy!.Pos) > Atk_range)
        {
            Approach();
            return;
        }
        if (moving || attacking)
            return;
        RefreshSide(MathF.Sign(Enemy!.Role.Node.WorldPosition.X - Role.Node.WorldPosition.X));
        HeroState.Value = EHeroState.Attack;
        if (atkTimmer >= AtkCD && IsSeenInRange() && (Automatic || ManualOperation))
        {
            ManualOperation = false;
            atkTimmer = 0;
            Attack();
        }
        else
            Idle();
    }

    /// <summary>A target that still walks is hit where it is seen, not where it goes.</summary>
    bool IsSeenInRange() =>
        Atk_range == Unlimited
        || LengthGrid(Pos, SceneManager.PF.GetBorderPosByLocal(Ground.Hidden(Enemy!.Role.Node.Position - new Vector3(Enemy.Bulk, 0, 0)))) <= Atk_range;

    void Approach()
    {
        if (Atk_range < 1 || FindCell() is not { } goal || goal == Pos)
            return;
        var grid = SceneManager.PF.jobGridMap;
        grid[Pos].Walkable = true;
        var way = SceneManager.PF.PathFind(Pos, goal);
        if (way.IsEmpty)
        {
            grid[Pos].Walkable = false;
            StopMoving();
            return;
        }
        StopMoving();
        var route = Route.Straight([Role.Node.Position, .. way.ToArray().Select(Shown)]);
        moving = true;
        moveTween = Role.Node
            .MoveAlong(route, route.Length / (Move_Speed * MoveSpeedBase), point => ChangeDirection(route, point))
            .Then(OnMoveCompleted);
        moveTween.Speed = SceneManager.TimeScale.Value;
        Pos = goal;
        grid[goal].Walkable = false;
        HeroState.Value = EHeroState.Walk;
    }

    /// <summary>The nearest free cell from which the target can be hit.</summary>
    int2? FindCell()
    {
        int2? nearest = null;
        int least = int.MaxValue;
        foreach (var cell in SceneManager.PF.jobGridMap.Cells)
        {
            int distance = LengthGrid(Pos, cell.Pos);
            if (!cell.Walkable || distance >= least || LengthGrid(cell.Pos, Enemy!.Pos) > Atk_range)
                continue;
            least = distance;
            nearest = cell.Pos;
        }
        return nearest;
    }

    void ChangeDirection(Route route, int point)
    {
        var points = route.Points;
        if (point < points.Length - 1)
            RefreshSide(MathF.Sign(points[point + 1].X - points[point].X));
    }

    void OnMoveCompleted()
    {
        moving = false;
        HeroState.Value = EHeroState.Idle;
    }
}
