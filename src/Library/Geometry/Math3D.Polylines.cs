namespace Orvane_Tools.Core;

// Lines whose points carry something along, such as a normal or a colour.
partial class Math3D
{
    public static void TranslatePoints(IList<HostVector3> points, HostVector3 offset) =>
        CollectionUtil.ForAll(points, point => point + offset);

    public static float PolylineLength(IReadOnlyList<(HostVector3 first, HostVector3 second)> polyline)
    {
        float length = 0;
        for (int i = 1; i < polyline.Count; i++)
            length += HostVector3.Distance(polyline[i - 1].first, polyline[i].first);
        return length;
    }

    /// <summary>The part that begins at some length from the start. It ends early where the line ends.</summary>
    public static (HostVector3 first, HostVector3 second)[] PolylineSegment(
        IReadOnlyList<(HostVector3 first, HostVector3 second)> polyline, float start, float size)
    {
        if (start < 0)
            throw new ArgumentOutOfRangeException(nameof(start), "Start cannot be negative.");
        if (size < 0)
            return [];
        var part = new List<(HostVector3 first, HostVector3 second)>();
        float end = start + size;
        for (int i = 1; i < polyline.Count; i++)
        {
            // Start and end are measured from the point before.
            var (before, after) = (polyline[i - 1], polyline[i]);
            float length = HostVector3.Distance(before.first, after.first);
            if (part.Count == 0 && start <= length)
                part.Add(Between(before, after, start / length));
            if (part.Count > 0 && end <= length)
            {
                part.Add(Between(before, after, end / length));
                break;
            }
            if (part.Count > 0)
                part.Add(after);
            start -= length;
            end -= length;
        }
        return [.. part];
    }

    static (HostVector3 first, HostVector3 second) Between(
        (HostVector3 first, HostVector3 second) a, (HostVector3 first, HostVector3 second) b, float amount) =>
        (HostVector3.Lerp(a.first, b.first, amount),
            HostVector3.Lerp(a.second, b.second, Math.Clamp(amount, 0, 1)));
}
