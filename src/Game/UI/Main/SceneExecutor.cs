using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="ScenePanel"/>.</summary>
public sealed class SceneExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.bottom;
    public override Type PanelType => typeof(ScenePanel);
}
