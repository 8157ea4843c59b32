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
    EDungeonType type;
    double endTime = double.MinValue;
    double windowTime = double.MinValue;
    bool hasFought;
    bool isOpen;

    /// <summary>All moments that a dungeon has. Nobody can win the gold dungeon, and the tower has no clock.</summary>
    public static IEnumerable<string> Of(EDungeonType type)
    {
        string[] own = type switch
        {
            EDungeonType.Gold => [],
            EDungeonType.Tower => [FloorWon],
            EDungeonType.Equip => [FloorWon, Blessing],
            _ => [FloorWon, Reel],
        };
        string[] all = [Enter, Fight, .. own, .. EndsOf(type), Window, Closed];
        return all.Select(moment => $"{type} {moment}");
    }

    /// <summary>The ways in which a run through it can end.</summary>
    public static IEnumerable<string> EndsOf(EDungeonType type) => type switch
    {
        EDungeonType.Gold => [TimedOut, Lost, Fled],
        EDungeonType.Tower => [Won, Lost, Fled],
        _ => [Won, TimedOut, Lost, Fled],
    };

    /// <summary>Such as "Gold timed out" and "Gold window open"; none when there is no run.</summary>
    public IEnumerable<string> Look()
    {
        if (dungeon.DungeonFlag)
        {
            (type, endTime) = (dungeon.DungeonType.Value, game.Seconds);
            return [$"{type} {Running()}"];
        }
        hasFought = false;
        bool isOver = game.Seconds > endTime + Echo;
        isOpen = (isOpen || !isOver) && game.Stage.Popups().Any();
        if (isOpen)
            windowTime = game.Seconds;
        string? window = isOpen ? Window : game.Seconds < windowTime + Echo ? Closed : null;
        return new[] { isOver ? null : errand.Ending, window }.OfType<string>().Select(moment => $"{type} {moment}");
    }

    string Running()
    {
        bool isFighting = game.Get<SceneManager>().SceneState.Value == ESceneState.Fighting;
        hasFought |= isFighting;
        return dungeon.IsChoosing ? Blessing
            : dungeon.IsSpinning ? Reel
            : errand.Ending ?? (isFighting ? Fight : hasFought ? FloorWon : Enter);
    }
}
