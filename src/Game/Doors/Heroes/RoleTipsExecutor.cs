using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>RoleTipsPanel</c> with [string hero].</summary>
public sealed class RoleTipsExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: false);
}
