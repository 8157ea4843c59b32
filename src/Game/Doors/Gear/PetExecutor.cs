using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>PetPanel</c>.</summary>
public sealed class PetExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
