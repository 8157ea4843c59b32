using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>PacksackPanel</c> with [string hero, EEquipType slot].</summary>
public sealed class PacksackExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.top;

    public override bool Escape() => Close(destroy: false);
}
