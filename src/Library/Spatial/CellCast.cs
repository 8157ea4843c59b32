using Orvane_Tools.Core;

namespace Orvane_Tools.Collections.Internals;

/// <summary>Asks a volume about the cells of a tree.</summary>
static class CellCast
{
    /// <summary>Whether a cell may hold items in the volume, and whether all of them are.</summary>
    public static bool Reaches<TShape>(TShape shape, HostVector3 start, HostVector3 end, out bool isInside)
        where TShape : IVolume
    {
        // What lies on the border of a cell may have been rounded across it.
        var hair = (HostVector3.Abs(start) + HostVector3.Abs(end)) * 1e-6f;
        isInside = shape.ContainsAabb(start - hair, end + hair);
        return isInside || shape.IntersectsAabb(start - hair, end + hair);
    }

    /// <summary>A walk can't go on after a change: the cells may be others now.</summary>
    public static void CheckVersion(int version, int expected)
    {
        if (version != expected)
        {
            throw new InvalidOperationException(
                "The enumerator has been modified since the last step and cannot be used anymore.");
        }
    }
}
