namespace Brast.UI;

/// <summary>Names that panels and their loader agree on.</summary>
public static class UIHelper
{
    /// <summary>The label of a scope's panel templates; {0} is the scope's name.</summary>
    public const string AddressLabel = "UIPanels_{0}";
}
