using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class RewardExecutor : UnbuiltExecutor
{
    public override EUILayer UILayer => EUILayer.overlay;

    /// <summary>Shows what was granted; it grants nothing.</summary>
    public void Show(RewardData[] datas) => Show((object?[])datas);
}
