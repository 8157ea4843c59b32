namespace Orvane_Tools.Core;

partial class Math3D
{
    /// <summary>The fourth corner is the origin. The sign tells from which side the other three are seen.</summary>
    public static float SignedVolumeOfTetrahedron(HostVector3 p1, HostVector3 p2, HostVector3 p3) =>
        (float)(TripleProduct(p1, p2, p3) / 6);

    static double TripleProduct(Vector3d a, Vector3d b, Vector3d c) => a * Vector3d.Cross(b, c);

    /// <summary>The mesh must be closed, and all triangles wound the same way.</summary>
    public static float VolumeOfMesh(IReadOnlyList<HostVector3> vertices, IReadOnlyList<int> triangles)
    {
        // Far from the origin the tetrahedra are much larger than the mesh: single precision would lose it among them.
        double volume = 0;
        for (int i = 0; i < triangles.Count; i += 3)
            volume += TripleProduct(vertices[triangles[i]], vertices[triangles[i + 1]], vertices[triangles[i + 2]]);
        return (float)Math.Abs(volume / 6);
    }

    public static float VolumeOfMesh(HostMesh mesh) => VolumeOfMesh(mesh.vertices, mesh.triangles);

    /// <summary>What a plane cuts off a ball.</summary>
    public static float SphereSegmentVolume(float radius, float height) =>
        MathF.PI * height * height * (3 * radius - height) / 3;

    /// <summary>At least nothing, at most the whole ball.</summary>
    public static float SphereSegmentVolumeClamped(float radius, float height)
    {
        radius = MathF.Abs(radius);
        return SphereSegmentVolume(radius, Math.Clamp(height, 0, 2 * radius));
    }

    /// <summary>
    /// The azimuth turns from x towards z and lies between −90 and 270, the elevation is the height above that plane.
    /// </summary>
    public static void CartesianToSpherical(
        HostVector3 v, out float azimuth, out float elevation, out float radius)
    {
        // Straight up or sideways there is nothing to divide by.
        if (v.X == 0)
            v.X = float.Epsilon;
        radius = v.Length();
        azimuth = MathF.Atan(v.Z / v.X) * DegreesPerRadian + (v.X < 0 ? 180 : 0);
        elevation = MathF.Asin(v.Y / radius) * DegreesPerRadian;
    }

    /// <summary>A direction of length 1.</summary>
    public static HostVector3 SphericalToCartesian(float azimuth, float elevation)
    {
        var (sinAzimuth, cosAzimuth) = MathF.SinCos(azimuth / DegreesPerRadian);
        var (sinElevation, cosElevation) = MathF.SinCos(elevation / DegreesPerRadian);
        return new(cosAzimuth * cosElevation, sinElevation, sinAzimuth * cosElevation);
    }
}
