using Brast.UI;

namespace Marrowfel.UI;

/// <summary>Opens <c>RemoveADPanel</c>.</summary>
public sealed class RemoveAdExecutor : UIExecutor
{
    public override EUILayer UILayer => EUILayer.pop;
    public override string PanelName => "RemoveADPanel";

    public override bool Escape() => Close(destroy: true);
}
