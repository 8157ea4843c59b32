using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="ScenePanel"/>.</summary>
public sealed class SceneExecutor : UIExecutor
{
    public const int Msg_RedMarkSign = 11;
    public const int Msg_ChangeflBtn = 23;
    public const int Msg_GetBossIconRect = 29;
    public const int Msg_RedTask = 30;
    public const int Msg_UpdateMainTesk = 32;
    public const int Msg_MainTaskAward = 33;
    public const int Msg_UpdateFirseBuyBtn = 37;
    public const int MSG_UpdateRoleScore = 38;
    public const int MSG_LotteryRedMask = 39;
    public const int MSG_OnBuffChange = 41;
    public const int MSG_BatterySkel = 47;
    public const int MSG_BatteryRed = 48;

    public override EUILayer UILayer => EUILayer.bottom;
    public override Type PanelType => typeof(ScenePanel);
}
