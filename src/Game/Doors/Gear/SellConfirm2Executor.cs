using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>SellConfirm2Panel</c> with [Action? on yes, int stones].</summary>
public sealed class SellConfirm2Executor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 2;

    public override bool Escape() => Close(destroy: true);
}
