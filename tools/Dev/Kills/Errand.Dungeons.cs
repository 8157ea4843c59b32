using Dev.Players;
using Marrowfel;

namespace Dev.Kills;

// Runs through dungeons, brought to the moment that is wanted.
partial class Errand
{
    EDungeonType dungeonType = EDungeonType.Normal;

    /// <summary>One of <see cref="RunMoments"/>.</summary>
    string moment = "";

    /// <summary>How the last run has ended, or is about to.</summary>
    public string? Ending { get; private set; }

    DungeonManager Dungeon => Game.Get<DungeonManager>();

    bool IsForDungeon => dungeonType != EDungeonType.Normal;

    bool WantsWindow => moment is RunMoments.Window or RunMoments.Closed;

    /// <summary>A run goes on that doesn't lead to the scene.</summary>
    bool IsAstray => Dungeon.DungeonFlag && (Dungeon.DungeonType.Value != dungeonType || moment == RunMoments.Enter);

    bool IsDungeonDue => Dungeon.DungeonFlag ? IsFighting && Random.Next(Delay) == 0 : !Stage.Popups().Any();

    static EDungeonType TypeIn(string aim) =>
        Enum.TryParse<EDungeonType>(aim.Split(' ')[0], out var type) ? type : EDungeonType.Normal;

    void VisitDungeon()
    {
        if (!Dungeon.DungeonFlag)
            Enter();
        else if (moment != RunMoments.Fight && !EarnSomething())
            End(WantsWindow ? Pick([.. RunMoments.EndsOf(dungeonType)]) : moment);
    }

    void Enter()
    {
        Ending = null;
        var dungeons = Game.Get<DuplicatesManager>();
        // Who has climbed the whole tower finds it closed.
        if (dungeonType == EDungeonType.Tower)
            dungeons.SetTowerTier(Random.Next(Game.Get<AssetsManager>().TowerDungeonConfigs.Count - 1));
        // Tomorrow there are new entries.
        if (!dungeons.Enter((DuplicatesType)dungeonType))
            Game.Sleep(TimeSpan.FromDays(1));
    }

    /// <summary>Half of the runs have earned something before they end; without it there is no window.</summary>
    /// <returns>True when a floor had to be won for it, so that the run goes on.</returns>
    bool EarnSomething()
    {
        if (!WantsWindow && Random.Next(2) == 0)
            return false;
        if (dungeonType == EDungeonType.Gold)
            Dungeon.DamageAmount.Value = Pick(Dungeon.GoldDungeon.damage_section) + 1;
        else if (Dungeon.Level.Value == 0)
            Fell(SceneManager.TeamMonster);
        else
            return false;
        return dungeonType != EDungeonType.Gold;
    }

    void End(string end)
    {
        if (RunMoments.EndsOf(dungeonType).Contains(end))
            Ending = end;
        if (end == RunMoments.Fled)
            Dungeon.Flee();
        else if (end == RunMoments.TimedOut)
            Dungeon.Timmer.Value = 0;
        else if (end == RunMoments.Lost)
            Fell(SceneManager.TeamPlayer);
        else
        {
            if (end == RunMoments.Won)
                Dungeon.Level.Value = Dungeon.LevelMax.Value - 1;
            Fell(SceneManager.TeamMonster);
        }
    }
}
