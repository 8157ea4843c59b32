using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>SellResultPanel</c> with [int stones, Action? after it has closed].</summary>
public sealed class SellResultExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 2;

    public override bool Escape() => Close(destroy: true);
}
