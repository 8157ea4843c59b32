using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="CasinoPanel"/>.</summary>
public sealed class CasinoExecutor : UIExecutor
{
    public const int Msg_GetBorderRect = 5;

    public override EUILayer UILayer => EUILayer.bottom;
    public override Type PanelType => typeof(CasinoPanel);
}
