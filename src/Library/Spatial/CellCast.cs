using Orvane_Tools.Core;

namespace Orvane_Tools.Collections.Internals;

/// <summary>Asks a volume about the cells of a tree.</summary>
static class CellCast
{
    /// <summary>What lies on a border in a box may have been rounded across it, by less than this.</summary>
    public static HostVector3 Hair(HostVector3 start, HostVector3 end) =>
        (HostVector3.Abs(start) + HostVector3.Abs(end)) * 1e-6f;

    /// <summary>Whether a cell may hold items in the volume, and whether all of them are.</summary>
    public static bool Reaches<TShape>(TShape shape, HostVector3 start, HostVector3 end, out bool isInside)
        where TShape : IVolume
    {
        isInside = shape.ContainsAabb(start, end);
        return isInside || shape.IntersectsAabb(start, end);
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
