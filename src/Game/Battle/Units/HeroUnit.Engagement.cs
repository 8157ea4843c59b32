using Host;
using Utility;

namespace Marrowfel;

// How a unit gets at its target. It takes its cell when it sets out, so that no two choose the same one.
partial class HeroUnit
{
    /// <summary>Walks into range, then attacks whenever it is ready.</summary>
    void Engage()
    {
        if (!dynamic || !EnemyValid)
            Rest();
        else if (Distance(Enemy!.Pos) > Atk_range)
            Approach();
        else if (!moving)
            Strike();
    }

    /// <summary>Stays where it is.</summary>
    void Rest()
    {
        StopMoving();
        HeroState.Value = EHeroState.Idle;
    }

    /// <summary>Attacks, or waits until it can.</summary>
    void Strike()
    {
        HeroState.Value = EHeroState.Attack;
        if (atkTimmer < AtkCD || Distance(Enemy!.SeenPos) > Atk_range)
        {
            Idle();
            return;
        }
        ManualOperation = false;
        atkTimmer = 0;
        Attack();
    }

    /// <summary>From anywhere everybody is near enough.</summary>
    int Distance(int2 cell) => Atk_range == Unlimited ? 0 : LengthGrid(Pos, cell);

    /// <summary>Whoever walks is hit where it is seen, not where it goes.</summary>
    int2 SeenPos => moving ? SceneManager.PF.GetBorderPosByLocal(Ground.Hidden(spot.Position)) : Pos;

    /// <summary>Without a way it goes on as it did.</summary>
    void Approach()
    {
        if (FindCell() is { } goal)
            WalkTo(goal);
        if (!moving)
            HeroState.Value = EHeroState.Idle;
    }

    /// <summary>The nearest free cell from which the target can be hit; of equals the one with the most room.</summary>
    int2? FindCell()
    {
        int2? best = null;
        float least = float.MaxValue;
        int crowd = 0;
        foreach (var cell in SceneManager.PF.jobGridMap.Cells)
        {
            float distance = LengthGrid(Pos, cell.Pos);
            if (!cell.Walkable || distance > least || LengthGrid(cell.Pos, Enemy!.Pos) > Atk_range)
                continue;
            int neighbours = Neighbours(cell.Pos);
            if (distance == least && neighbours >= crowd)
                continue;
            (best, least, crowd) = (cell.Pos, distance, neighbours);
        }
        return best;
    }

    /// <summary>Those right before and behind a cell.</summary>
    int Neighbours(int2 cell)
    {
        int count = 0;
        foreach (var unit in SceneManager.HeroUnits.Values)
            if (unit != this && unit.Alive && unit.Pos.x == cell.x && Math.Abs(unit.Pos.y - cell.y) == 1)
                count++;
        return count;
    }

    void WalkTo(int2 goal)
    {
        var grid = SceneManager.PF.jobGridMap;
        grid[Pos].Walkable = true;
        var way = SceneManager.PF.PathFind(Pos, goal);
        if (way.IsEmpty)
        {
            grid[Pos].Walkable = false;
            return;
        }
        StopMoving();
        Pos = goal;
        grid[goal].Walkable = false;
        var route = Route.Straight([spot.Position, .. way.ToArray().Select(Ground.Shown)]);
        moving = true;
        moveTween = spot
            .MoveAlong(route, route.Length / (Move_Speed * MoveSpeedBase))
            .For(Role.Node)
            .Then(Arrive);
        moveTween.Speed = SceneManager.TimeScale.Value;
        HeroState.Value = EHeroState.Walk;
    }

    void Arrive()
    {
        moving = false;
        HeroState.Value = EHeroState.Idle;
    }
}
