using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>UserGiftPanel</c> with [<see cref="BagItem"/> gift].</summary>
public sealed class UserGiftExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: false);
}
