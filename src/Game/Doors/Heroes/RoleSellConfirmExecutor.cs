using Brast.UI;

namespace Marrowfel.UI;

/// <summary>
/// Opens <c>RoleSellConfirmPanel</c> with [action that resets the hero and lets him rest, action that only lets him
/// rest, string hero].
/// </summary>
public sealed class RoleSellConfirmExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 2;

    public override bool Escape() => Close(destroy: true);
}
