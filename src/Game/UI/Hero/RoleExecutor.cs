using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class RoleExecutor : UnbuiltExecutor
{
    public const int Msg_RefreshRoleLevel = 3;
    public const int MSG_RefreshUser = 16;
    public const int MSG_RefreshBag = 17;
    public const int MSG_RefreshRoleRed = 18;

    public override EUILayer UILayer => EUILayer.bottom;
}
