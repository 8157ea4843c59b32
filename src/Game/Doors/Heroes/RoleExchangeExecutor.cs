using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>RoleExchangePanel</c> with [<see cref="BagItem"/> gift].</summary>
public sealed class RoleExchangeExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
