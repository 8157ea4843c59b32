using Host;

namespace Orvane_Tools.Core;

/// <summary>Puts a node into one of 32 groups that don't follow the tree. Without it, a node is in group 0.</summary>
public sealed class HostLayer : Component
{
    /// <summary>By number; a layer without a name isn't used. The program gives the names.</summary>
    public static readonly string[] Names = ["Default", .. Enumerable.Repeat("", 31)];

    public int layer;

    /// <summary>"" if it has none.</summary>
    public static string LayerToName(int layer) => Names.ElementAtOrDefault(layer) ?? "";

    /// <summary>−1 if there is none.</summary>
    public static int NameToLayer(string name) => Array.IndexOf(Names, name);
}
