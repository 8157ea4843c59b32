using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Shows <c>RoundWorldPanel</c> to whoever has won all places, once.</summary>
public sealed class RoundWorldExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: true);
}
