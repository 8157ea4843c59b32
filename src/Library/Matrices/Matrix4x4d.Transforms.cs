namespace Orvane_Tools.Core;

partial class Matrix4x4d
{
    public static Matrix4x4d Identity() => Identity(1);

    /// <summary>All of the diagonal, its last number too.</summary>
    public static Matrix4x4d Identity(double scale) =>
        new() { X00 = scale, X11 = scale, X22 = scale, X33 = scale };

    public static Matrix4x4d Translation(Vector3d translation) => new(
        1, 0, 0, 0,
        0, 1, 0, 0,
        0, 0, 1, 0,
        translation.X, translation.Y, translation.Z, 1);

    public static Matrix4x4d Scale(Vector3d scale) =>
        new() { X00 = scale.X, X11 = scale.Y, X22 = scale.Z, X33 = 1 };

    /// <summary>Angles are in radians; from the axis's tip they turn against the clock.</summary>
    public static Matrix4x4d RotationX(double theta)
    {
        var (sin, cos) = Math.SinCos(theta);
        return new(
            1, 0, 0, 0,
            0, cos, sin, 0,
            0, -sin, cos, 0,
            0, 0, 0, 1);
    }

    /// <inheritdoc cref="RotationX"/>
    public static Matrix4x4d RotationY(double theta)
    {
        var (sin, cos) = Math.SinCos(theta);
        return new(
            cos, 0, -sin, 0,
            0, 1, 0, 0,
            sin, 0, cos, 0,
            0, 0, 0, 1);
    }

    /// <inheritdoc cref="RotationX"/>
    public static Matrix4x4d RotationZ(double theta)
    {
        var (sin, cos) = Math.SinCos(theta);
        return new(
            cos, sin, 0, 0,
            -sin, cos, 0, 0,
            0, 0, 1, 0,
            0, 0, 0, 1);
    }

    /// <inheritdoc cref="RotationX"/>
    public static Matrix4x4d Rotation(Vector3d axis, double angle) => RotationAround(axis.Normalized(), angle);

    internal static Matrix4x4d RotationAround(Vector3d unitAxis, double angle)
    {
        var (x, y, z) = (unitAxis.X, unitAxis.Y, unitAxis.Z);
        var (sin, cos) = Math.SinCos(angle);
        double d = 1 - cos;
        return new(
            cos + d * x * x, d * x * y + sin * z, d * x * z - sin * y, 0,
            d * x * y - sin * z, cos + d * y * y, d * y * z + sin * x, 0,
            d * x * z + sin * y, d * y * z - sin * x, cos + d * z * z, 0,
            0, 0, 0, 1);
    }

    /// <summary>
    /// Moves the eye to the middle and the target in front of it, along −z. Who looks straight up or down has nothing
    /// above them, and another side is chosen.
    /// </summary>
    public static Matrix4x4d LookAt(Vector3d eye, Vector3d target, Vector3d up)
    {
        var z = (eye - target).Normalized();
        var x = Vector3d.Cross(up, z).Normalized();
        if (!x.IsNormalized)
            x = up == z ? Vector3d.Left : Vector3d.Right;
        var y = Vector3d.Cross(z, x).Normalized();
        if (!y.IsNormalized)
        {
            y = z == x ? Vector3d.Up : Vector3d.Down;
            x = Vector3d.Cross(y, z);
        }
        return Translation(-eye) * FromColumns(x, y, z, new(0, 0, 0, 1));
    }

    /// <summary>What a camera sees: nearer things are larger. Depths go from −1 to 1.</summary>
    public static Matrix4x4d Frustum(double left, double right, double bottom, double top, double near, double far)
    {
        double width = right - left;
        double height = top - bottom;
        double depth = far - near;
        return new(
            2 * near / width, 0, 0, 0,
            0, 2 * near / height, 0, 0,
            (left + right) / width, (bottom + top) / height, -(near + far) / depth, -1,
            0, 0, -2 * near * far / depth, 0);
    }

    /// <inheritdoc cref="Frustum"/>
    /// <param name="fov">The whole angle from bottom to top.</param>
    /// <param name="aspect">The width, measured in heights.</param>
    public static Matrix4x4d Perspective(double fov, double aspect, double near, double far)
    {
        double height = Math.Tan(fov * 0.5) * near;
        return Frustum(-height * aspect, height * aspect, -height, height, near, far);
    }

    /// <summary>What a camera sees without distance making things smaller. Depths go from −1 to 1.</summary>
    public static Matrix4x4d Orthographic(double left, double right, double bottom, double top, double near, double far)
    {
        double width = right - left;
        double height = top - bottom;
        double depth = far - near;
        return new(
            2 / width, 0, 0, 0,
            0, 2 / height, 0, 0,
            0, 0, -2 / depth, 0,
            -(left + right) / width, -(bottom + top) / height, -(near + far) / depth, 1);
    }

    /// <inheritdoc cref="Orthographic(double, double, double, double, double, double)"/>
    public static Matrix4x4d Orthographic(double width, double height, double near, double far) =>
        Orthographic(width * -0.5, width * 0.5, height * -0.5, height * 0.5, near, far);
}
