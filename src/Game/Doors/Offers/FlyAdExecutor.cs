using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>FlyAdPanel</c> with [FlyingGift gift].</summary>
public sealed class FlyAdExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public void Show(FlyingGift gift) => base.Show(gift);

    /// <summary>Both ways out are gains, and one of them has to be chosen.</summary>
    public override bool Escape() => true;
}
