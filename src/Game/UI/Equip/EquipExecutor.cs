using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class EquipExecutor : UnbuiltExecutor
{
    public const int Msg_UpdateRole = 2;

    public override EUILayer UILayer => EUILayer.bottom;
}
