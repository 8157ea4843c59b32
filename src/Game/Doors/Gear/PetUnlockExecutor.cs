using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>PetUnlockPanel</c>.</summary>
public sealed class PetUnlockExecutor : UIExecutor
{
    /// <summary>The drone has come: there is nothing left to offer.</summary>
    public const int unLock = 1;

    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
