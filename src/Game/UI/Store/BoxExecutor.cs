using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class BoxExecutor : UnbuiltExecutor
{
    public const int Msg_UpdateBox = 2;

    public override EUILayer UILayer => EUILayer.bottom;
}
