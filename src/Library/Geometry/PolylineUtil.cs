namespace Orvane_Tools.Core;

/// <summary>How far points are from a way.</summary>
public static class PolylineUtil
{
    public static float Distance(IPolyline polyline, HostVector3 point) =>
        HostVector3.Distance(point, polyline.ClosestPoint(point));

    public static float SqrDistance(IPolyline polyline, HostVector3 point) =>
        HostVector3.DistanceSquared(point, polyline.ClosestPoint(point));
}
