using System.Numerics;
using Host;

namespace Utility;

/// <summary>What lies on the screen.</summary>
public static class Utils
{
    /// <summary>
    /// The front-most such component at a pixel, on a thing there or on what that lies on. So a slot is found below the
    /// card that is dragged over it.
    /// </summary>
    public static T? UiHitted<T>(Vector3 pos) where T : class
    {
        T? found = null;
        Stage.Current.Pointer.At(new Vector2(pos.X, pos.Y), IsWanted);
        return found;

        bool IsWanted(Node? node)
        {
            for (; node != null && found == null; node = node.Parent)
                found = node.Get<T>();
            return found != null;
        }
    }
}
