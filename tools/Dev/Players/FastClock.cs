using Host;

namespace Dev.Players;

/// <summary>Time that passes with the frames of a game and not by itself.</summary>
sealed class FastClock : MachineClock
{
    static readonly DateTime booted = new(2027, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public DateTime Time { get; set; } = booted.AddDays(2).AddHours(10);

    public override DateTime UtcNow => Time;
    public override TimeSpan SinceBoot => Time - booted;
    public override string BootIdentity => "play";
}
