using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="GuidePanel"/>.</summary>
public sealed class GuideExecutor : UIExecutor
{
    public const int Msg_GetMainBtnRect = 9;
    public const int MSG_ShopRedMask = 16;
    public const int Msg_RoleRedMarks = 17;
    public const int Msg_OnNewRole = 23;
    public const int Msg_OpenRole = 27;
    public const int Msg_OpenBox = 28;
    public const int Msg_OpenEq = 29;
    public const int MSG_CoinChange = 30;
    public const int MSG_DiamondChange = 31;

    public override EUILayer UILayer => EUILayer.center;
    public override Type PanelType => typeof(GuidePanel);
}
