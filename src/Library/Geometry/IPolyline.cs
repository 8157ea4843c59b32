namespace Orvane_Tools.Core;

/// <summary>A way through space. A position on it is the length of the way from its start.</summary>
public interface IPolyline
{
    float Length { get; }

    /// <summary>The place on the way that is nearest to a point.</summary>
    HostVector3 ClosestPoint(HostVector3 point);

    /// <summary>The position of the place that is nearest to a point.</summary>
    float ClosestPosition(HostVector3 point);

    HostVector3 GetPoint(float position);

    /// <summary>Where the way leads.</summary>
    HostVector3 GetTangent(float position);
}
