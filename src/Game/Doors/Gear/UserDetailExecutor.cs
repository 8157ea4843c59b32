using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class UserDetailExecutor : UnbuiltExecutor
{
    public const int Msg_ChangeBatter = 1;

    public override EUILayer UILayer => EUILayer.center;
}
