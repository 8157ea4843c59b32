using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="BoxInfoPanel"/>.</summary>
public sealed class BoxInfoExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.center;

    public override bool Escape() => Close(destroy: false);
}
