using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>ProfitAdPanel</c>.</summary>
public sealed class ProfitAdExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 2;
}
