using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <see cref="SettingPanel"/>.</summary>
public sealed class SettingExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;

    public override bool Escape() => Close(destroy: true);
}
