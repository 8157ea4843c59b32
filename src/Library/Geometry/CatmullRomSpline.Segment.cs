namespace Orvane_Tools.Core;

partial class CatmullRomSpline
{
    /// <summary>The way between two points, at a·t³ + b·t² + c·t + d for t from 0 to 1.</summary>
    public readonly struct Segment(HostVector3 a, HostVector3 b, HostVector3 c, HostVector3 d)
    {
        /// <summary>In so many straight pieces a segment is measured and searched.</summary>
        const int Segmentation = 20;

        public readonly HostVector3 a = a;
        public readonly HostVector3 b = b;
        public readonly HostVector3 c = c;
        public readonly HostVector3 d = d;

        internal static Segment Between(
            HostVector3 start, HostVector3 leaving, HostVector3 end, HostVector3 arriving) =>
            new(2 * (start - end) + leaving + arriving, 3 * (end - start) - 2 * leaving - arriving, leaving, start);

        public HostVector3 GetPoint(float t) => ((a * t + b) * t + c) * t + d;

        public HostVector3 GetVelocity(float t) => (3 * a * t + 2 * b) * t + c;

        public HostVector3 GetAcceleration(float t) => 6 * a * t + 2 * b;

        internal float MeasureLength()
        {
            float length = 0;
            for (int i = 1; i <= Segmentation; i++)
                length += HostVector3.Distance(GetPoint((i - 1f) / Segmentation), GetPoint((float)i / Segmentation));
            return length;
        }

        /// <summary>Looks roughly first, then closer around the best place.</summary>
        internal float GetSqrDistance(HostVector3 point, out float t)
        {
            const float step = 1f / Segmentation;
            float distance = float.PositiveInfinity;
            t = 0;
            Search(point, 0, 1, ref t, ref distance);
            Search(point, MathF.Max(t - step, 0), MathF.Min(t + step, 1), ref t, ref distance);
            return distance;
        }

        void Search(HostVector3 point, float from, float to, ref float bestT, ref float bestDistance)
        {
            for (int i = 0; i <= Segmentation; i++)
            {
                float t = from + (to - from) * i / Segmentation;
                float distance = HostVector3.DistanceSquared(point, GetPoint(t));
                if (distance >= bestDistance)
                    continue;
                bestDistance = distance;
                bestT = t;
            }
        }
    }
}
