using System.Numerics;

namespace Orvane_Tools.Core;

// The runtime's own operations treat what isn't a number, and limits in the wrong order, in another way.
partial class VectorUtil
{
    static T Abs<T>(T value) where T : INumber<T> => value < T.Zero ? -value : value;

    static T Clamp<T>(T value, T min, T max) where T : INumber<T> => value < min ? min : value > max ? max : value;

    static T Min<T>(T a, T b) where T : INumber<T> => a < b ? a : b;

    static T Max<T>(T a, T b) where T : INumber<T> => a > b ? a : b;

    public static HostVector2 AbsComponents(HostVector2 vector) => HostVector2.Abs(vector);

    public static HostVector3 AbsComponents(HostVector3 vector) => HostVector3.Abs(vector);

    public static HostVector4 AbsComponents(HostVector4 vector) => HostVector4.Abs(vector);

    public static HostVector2Int AbsComponents(HostVector2Int vector) => new(Abs(vector.x), Abs(vector.y));

    public static HostVector3Int AbsComponents(HostVector3Int vector) =>
        new(Abs(vector.x), Abs(vector.y), Abs(vector.z));

    public static HostVector2 ClampComponents(HostVector2 vector, HostVector2 min, HostVector2 max) =>
        new(Clamp(vector.X, min.X, max.X), Clamp(vector.Y, min.Y, max.Y));

    public static HostVector3 ClampComponents(HostVector3 vector, HostVector3 min, HostVector3 max) =>
        new(Clamp(vector.X, min.X, max.X), Clamp(vector.Y, min.Y, max.Y), Clamp(vector.Z, min.Z, max.Z));

    public static HostVector4 ClampComponents(HostVector4 vector, HostVector4 min, HostVector4 max) =>
        new(
            Clamp(vector.X, min.X, max.X),
            Clamp(vector.Y, min.Y, max.Y),
            Clamp(vector.Z, min.Z, max.Z),
            Clamp(vector.W, min.W, max.W));

    public static HostVector2Int ClampComponents(HostVector2Int vector, HostVector2Int min, HostVector2Int max) =>
        new(Clamp(vector.x, min.x, max.x), Clamp(vector.y, min.y, max.y));

    public static HostVector3Int ClampComponents(HostVector3Int vector, HostVector3Int min, HostVector3Int max) =>
        new(Clamp(vector.x, min.x, max.x), Clamp(vector.y, min.y, max.y), Clamp(vector.z, min.z, max.z));

    public static HostVector2 Min(HostVector2 a, HostVector2 b) => new(Min(a.X, b.X), Min(a.Y, b.Y));

    public static HostVector3 Min(HostVector3 a, HostVector3 b) => new(Min(a.X, b.X), Min(a.Y, b.Y), Min(a.Z, b.Z));

    public static HostVector4 Min(HostVector4 a, HostVector4 b) =>
        new(Min(a.X, b.X), Min(a.Y, b.Y), Min(a.Z, b.Z), Min(a.W, b.W));

    public static HostVector2Int Min(HostVector2Int a, HostVector2Int b) => new(Min(a.x, b.x), Min(a.y, b.y));

    public static HostVector3Int Min(HostVector3Int a, HostVector3Int b) =>
        new(Min(a.x, b.x), Min(a.y, b.y), Min(a.z, b.z));

    public static HostVector2 Max(HostVector2 a, HostVector2 b) => new(Max(a.X, b.X), Max(a.Y, b.Y));

    public static HostVector3 Max(HostVector3 a, HostVector3 b) => new(Max(a.X, b.X), Max(a.Y, b.Y), Max(a.Z, b.Z));

    public static HostVector4 Max(HostVector4 a, HostVector4 b) =>
        new(Max(a.X, b.X), Max(a.Y, b.Y), Max(a.Z, b.Z), Max(a.W, b.W));

    public static HostVector2Int Max(HostVector2Int a, HostVector2Int b) => new(Max(a.x, b.x), Max(a.y, b.y));

    public static HostVector3Int Max(HostVector3Int a, HostVector3Int b) =>
        new(Max(a.x, b.x), Max(a.y, b.y), Max(a.z, b.z));

    public static HostVector2 ScaleComponents(HostVector2 v, HostVector2 scale) => v * scale;

    public static HostVector3 ScaleComponents(HostVector3 v, HostVector3 scale) => v * scale;

    public static HostVector2Int ScaleComponents(HostVector2Int v, HostVector2Int scale) =>
        new(v.x * scale.x, v.y * scale.y);

    public static HostVector3Int ScaleComponents(HostVector3Int v, HostVector3Int scale) =>
        new(v.x * scale.x, v.y * scale.y, v.z * scale.z);
}
