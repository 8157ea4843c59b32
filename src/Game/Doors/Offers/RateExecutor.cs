using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>RatePanel</c>.</summary>
public sealed class RateExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: true);
}
