using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="TipsPanel"/> with [text, optionally the seconds in which it fades].</summary>
public sealed class TipsExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.overlay;
}
