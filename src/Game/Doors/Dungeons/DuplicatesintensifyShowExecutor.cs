using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>DuplicatesintensifyShowPanel</c>.</summary>
public sealed class DuplicatesintensifyShowExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: false);
}
