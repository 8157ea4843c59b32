using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A symbol with its name below that opens something; it stands in a <see cref="SideColumn"/>.</summary>
public sealed class SideButton : Component
{
    UIExecutor? opens;

    public required IButton Button { get; init; }
    public required Node Symbol { get; init; }
    public required Label Text { get; init; }
    public required Node Mark { get; init; }
    public required Label Number { get; init; }

    public void Opens(UIExecutor panel, OnClickDelegete open)
    {
        opens = panel;
        Button.onClick.AddListener(open);
    }

    /// <summary>A button that would lead nowhere stays hidden.</summary>
    public void Show(bool isUnlocked) => Node.Active = isUnlocked && opens?.IsBuilt() == true;
}
