using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>RoleInfoPanel</c> with [string hero].</summary>
public sealed class RoleInfoExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 1;

    public override bool Escape() => Close(destroy: true);
}
