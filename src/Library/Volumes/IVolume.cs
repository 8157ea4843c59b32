namespace Orvane_Tools.Core;

/// <summary>
/// A part of space that can be asked what it holds. Boxes that follow the axes are given by their lowest and highest
/// corner. The answers about boxes may err on the safe side: a box that is contained holds no point outside, and one
/// that isn't intersected holds no point inside.
/// </summary>
public interface IVolume
{
    bool ContainsAabb(HostVector3 start, HostVector3 end);

    bool ContainsPoint(HostVector3 point);

    bool IntersectsAabb(HostVector3 start, HostVector3 end);
}
