using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>WeaponProbabilityPanel</c> with [Typeofdraw box], or with the first box.</summary>
public sealed class WeaponProbabilityExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: false);
}
