using Host;

namespace Marrowfel.UI;

/// <summary>What the fly-out shows of a spin.</summary>
/// <param name="Winnings">Paid when the first icon reaches its counter, which may count then.</param>
/// <param name="Reels">Where the icons start.</param>
/// <param name="Completed">The next spin may begin; icons may still be in the air.</param>
public sealed record AwardShow(Winnings Winnings, Node[] Reels, Action Completed)
{
    /// <summary>The machine itself says how much was won.</summary>
    public bool IsListed { get; init; }
}
