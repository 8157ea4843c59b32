namespace Orvane_Tools.Core;

/// <summary>The straight way from one point to another.</summary>
[Serializable]
public class LineSegment : IPolyline
{
    HostVector3 end;
    float length;
    HostVector3 start;

    public LineSegment()
    {
    }

    public LineSegment(in HostVector3 start, in HostVector3 end)
    {
        this.start = start;
        End = end;
    }

    public HostVector3 Start
    {
        get => start;
        set
        {
            start = value;
            length = HostVector3.Distance(start, end);
        }
    }

    public HostVector3 End
    {
        get => end;
        set
        {
            end = value;
            length = HostVector3.Distance(start, end);
        }
    }

    public float Length => length;

    public HostVector3 GetPoint(float position)
    {
        CheckPosition(position);
        return start + (end - start) * (position / length);
    }

    public HostVector3 GetTangent(float position)
    {
        CheckPosition(position);
        return (end - start) / length;
    }

    void CheckPosition(float position)
    {
        if (position < 0 || position > length)
        {
            throw new ArgumentOutOfRangeException(
                nameof(position), "The position must be non-negative and less than or equal to the length.");
        }
    }

    public HostVector3 ClosestPoint(HostVector3 point) => Math3D.ClosestPointOnLineSegment(point, start, end);

    public float ClosestPosition(HostVector3 point) =>
        Math.Clamp(Math3D.RelativeClosestPositionToLine(point, start, end) * length, 0, length);
}
