using Host;

namespace Qz.Lanthorn.UI.Util;

/// <summary>Says where a node is.</summary>
public static class SceneObjectX
{
    /// <summary>The names from the root down to the node.</summary>
    public static string GetPath(Node obj) => obj.Parent == null ? obj.Name : $"{GetPath(obj.Parent)}/{obj.Name}";
}
