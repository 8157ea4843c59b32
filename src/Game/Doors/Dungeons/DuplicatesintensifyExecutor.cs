using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>DuplicatesintensifyPanel</c> with [the blessings on offer].</summary>
public sealed class DuplicatesintensifyExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;
}
