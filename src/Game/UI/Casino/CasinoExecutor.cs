using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="CasinoPanel"/>.</summary>
public sealed class CasinoExecutor : UIExecutor
{
    public const int Msg_GetBorderRect = 5;
    public const int Msg_GetApBg = 16;
    public const int MSG_OnBoxTutor = 30;
    public const int MSG_OnRoleLevel = 37;

    public override EUILayer UILayer => EUILayer.bottom;
    public override Type PanelType => typeof(CasinoPanel);
}
