using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="CasinoPanel"/>.</summary>
public sealed class CasinoExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.bottom;
    public override Type PanelType => typeof(CasinoPanel);
}
