using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="GuidePanel"/>.</summary>
public sealed class GuideExecutor : UIExecutor
{
    public const int Msg_RoleRedMarks = 17;

    public override EUILayer UILayer => EUILayer.center;
    public override Type PanelType => typeof(GuidePanel);
}
