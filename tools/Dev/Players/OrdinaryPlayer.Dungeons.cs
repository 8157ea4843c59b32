using Marrowfel;
using Marrowfel.UI;

namespace Dev.Players;

// Dungeons: the day's free entries, and the tower whenever the team has grown since the last climb.
partial class OrdinaryPlayer
{
    /// <summary>Seconds between two runs of somebody who has come for the campaign.</summary>
    readonly double rest = isKeen ? 0 : 360;

    float climbPower;
    double nextRun;

    /// <summary>False when there is nothing to do there.</summary>
    bool VisitDungeon()
    {
        if (Game.Seconds < nextRun)
            return false;
        var dungeons = Game.Get<DuplicatesManager>();
        var goal = dungeons.DuplicatesTypeInfo.Values.FirstOrDefault(
            card => card.EntriesLeft > 0 && card.Price == 0 && dungeons.IsOpen(card.type))?.type;
        bool canClimb = dungeons.IsOpen(DuplicatesType.Climb)
            && Game.Get<RoleDataManager>().GetAllScore() > climbPower * WorthATry;
        if (goal == null && !canClimb || Open(PanleType.dungeon) is not DuplicatesPanel hall)
            return false;
        if (goal is { } type)
            Enter(hall, type);
        else
            Climb();
        if (!Game.Get<DungeonManager>().DungeonFlag)
            return false;
        nextRun = Game.Seconds + rest;
        return true;
    }

    void Enter(DuplicatesPanel hall, DuplicatesType type)
    {
        int place = Game.Get<DuplicatesManager>().DuplicatesTypeInfo.IndexOf(type);
        TryPress(hall.DuplicatesItems[place].button);
        Wait(PageTime);
        if (Game.Get<DuplicatesTypeExecutor>().GetPanel() is DuplicatesTypePanel entry)
            TryPress(entry.intoButton.Button);
        Wait(PageTime);
        Clear();
    }

    void Climb()
    {
        climbPower = Game.Get<RoleDataManager>().GetAllScore();
        var floors = Panel<TowerPanel>(Game.Get<TowerExecutor>()).Node.All<TowerFloor>(hidden: false);
        if (floors.Find(floor => Stage.CanPress(floor.okBtn)) is { } next)
            TryPress(next.okBtn);
        Wait(PageTime);
    }

    void FightInDungeon()
    {
        if (Random.NextSingle() < Pause / shotTime)
            TryPress(Panel<ScenePanel>(Game.Get<SceneExecutor>()).fireBtn.Button);
        var dungeon = Game.Get<DungeonManager>();
        if (dungeon.Energy.Value > 0 && !dungeon.IsSpinning)
            TryPress(Panel<DuplicatesBattlePanel>(Game.Get<DuplicatesBattleExecutor>()).reel.goBut);
    }
}
