using Host;

namespace Dev.Players;

/// <summary>Time that passes with the frames of a game and not by itself.</summary>
sealed class FastClock(DateTime start) : MachineClock
{
    readonly DateTime booted = start.AddHours(-58);

    public DateTime Time { get; set; } = start;

    public override DateTime UtcNow => Time;
    public override TimeSpan SinceBoot => Time - booted;
    public override string BootIdentity => "play";
}
