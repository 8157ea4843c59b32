using Host;

namespace Marrowfel.UI;

/// <summary>What the fly-out shows of a spin.</summary>
/// <param name="Reels">Where the icons start.</param>
/// <param name="Landed">The first icon has reached its counter, which may count now.</param>
/// <param name="Completed">The next spin may begin; icons may still be in the air.</param>
public sealed record AwardShow(SlotPrize[] Prizes, Node[] Reels, Action Landed, Action Completed);
