using Brast;
using Dev.Players;
using Marrowfel;

namespace Dev.Kills;

/// <summary>Tells how far a run through a dungeon is, until the player has left its last window.</summary>
sealed class RunMoments(FastGame game, Errand errand)
{
    public const string Enter = "entering";
    public const string Fight = "fighting";
    public const string FloorWon = "floor won";
    public const string Blessing = "choosing a blessing";
    public const string Reel = "reel turning";
    public const string Won = "won";
    public const string TimedOut = "timed out";
    public const string Lost = "lost";
    public const string Fled = "fled";
    public const string Window = "window open";
    public const string Closed = "window closed";

    /// <summary>Seconds for which a run that has ended is still talked of.</summary>
    const double Echo = 1.5;

    readonly DungeonManager dungeon = game.Get<DungeonManager>();
    readonly SceneManager scene = game.Get<SceneManager>();
    string moment = "";
    EDungeonType type;
    double lastTime = double.MinValue;
    bool hasFought;

    /// <summary>All moments that a dungeon has. Nobody can win the gold dungeon, and the tower has no clock.</summary>
    public static IEnumerable<string> Of(EDungeonType type)
    {
        string[] everywhere = [Enter, Fight, Fled, Lost, Window, Closed];
        string[] own = type switch
        {
            EDungeonType.Gold => [TimedOut],
            EDungeonType.Tower => [FloorWon, Won],
            EDungeonType.Equip => [FloorWon, Blessing, Won, TimedOut],
            _ => [FloorWon, Reel, Won, TimedOut],
        };
        return everywhere.Concat(own).Select(moment => $"{type} {moment}");
    }

    /// <summary>Such as "Gold timed out"; null when there is no run.</summary>
    public string? Look()
    {
        if (dungeon.DungeonFlag)
            (type, moment, lastTime) = (dungeon.DungeonType.Value, Running(), game.Seconds);
        else if (game.Seconds > lastTime + Echo)
            return null;
        else
            LookAfterwards();
        return $"{type} {moment}";
    }

    string Running()
    {
        hasFought |= scene.SceneState.Value == ESceneState.Fighting;
        return dungeon.IsChoosing ? Blessing
            : dungeon.IsSpinning ? Reel
            : errand.HasFled ? Fled         // what it has earned is still being paid
            : !hasFought ? Enter
            : scene.SceneState.Value == ESceneState.Fighting ? Fight
            : scene.RoleCount.Value == 0 ? Lost
            : dungeon.ShowTimmer && dungeon.Timmer.Value <= 0 ? TimedOut
            : dungeon.Level.Value < dungeon.LevelMax.Value - 1 ? FloorWon
            : Won;
    }

    void LookAfterwards()
    {
        if (errand.HasFled)
            moment = Fled;
        hasFought = errand.HasFled = false;
        if (game.Stage.Popups().Any())
            (moment, lastTime) = (Window, game.Seconds);
        else if (moment == Window)
            moment = Closed;
    }
}
