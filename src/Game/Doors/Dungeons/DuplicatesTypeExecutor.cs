using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>DuplicatesTypePanel</c> with [the dungeon as <see cref="DuplicatesType"/>].</summary>
public sealed class DuplicatesTypeExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;
    public override int SubLayer => 1;

    public override bool Escape() => Close(destroy: false);
}
