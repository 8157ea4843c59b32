using System.Numerics;
using Host;

namespace Utility;

/// <summary>What lies on the screen.</summary>
public static class Utils
{
    /// <summary>
    /// The nearest such component at a pixel: that of the front-most thing there or of what it lies on.
    /// </summary>
    public static T? UiHitted<T>(Vector3 pos) where T : class
    {
        var node = Stage.Current.Pointer.At(new Vector2(pos.X, pos.Y));
        while (node != null && node.Get<T>() == null)
            node = node.Parent;
        return node?.Get<T>();
    }
}
