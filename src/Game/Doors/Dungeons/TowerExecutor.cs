using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>TowerPanel</c> with [the floors that are cleared].</summary>
public sealed class TowerExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.bottom;

    public override bool Escape() => Close(destroy: false);
}
