using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Its panel isn't built yet.</summary>
public sealed class DuplicatesRewardExecutor : UnbuiltExecutor
{
    public override EUILayer UILayer => EUILayer.pop;
}
