using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>DuplicatesCasinoRewardPanel</c> with [AwardShow of a dungeon's reel].</summary>
public sealed class DuplicatesCasinoRewardExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.center;

    public override bool IsWindow => false;
}
