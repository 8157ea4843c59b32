using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>AdBuffPanel</c>.</summary>
public sealed class AdBuffExecutor : UIExecutor
{
    /// <summary>The number of sponsor breaks ever watched has changed.</summary>
    public const int MSG_Update = 1;

    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => Close(destroy: false);
}
