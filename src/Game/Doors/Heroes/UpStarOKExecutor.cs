using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>UpStarOKPanel</c> with [string hero, <see cref="HeroStats"/> before the new star].</summary>
public sealed class UpStarOKExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: false);
}
