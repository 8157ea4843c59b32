using Host;

namespace Marrowfel.UI;

/// <summary>Which entry a cell shows.</summary>
public sealed class IPageListItem : Component
{
    public int index;
}
