/*
 * Gives the single precision matrix the same transforms by widening the arguments, calling the
 * method of the same name in Matrix4x4d and casting the result back, so a change to the formulas
 * there reaches both classes. Rotation differs: it normalizes the axis as a HostVector3 and then
 * calls RotationAround, which expects a unit axis. The cast runs through MatrixD's conversion to
 * MatrixF and succeeds because MatrixFactory makes a Matrix4x4f for 4x4.
 */
namespace Orvane_Tools.Core;

/// <remarks>All are worked out in double precision and rounded once.</remarks>
partial class Matrix4x4f
{
    public static Matrix4x4f Identity() => Identity(1);

    /// <inheritdoc cref="Matrix4x4d.Identity(double)"/>
    public static Matrix4x4f Identity(float scale) => (Matrix4x4f)Matrix4x4d.Identity(scale);

    /// <summary>
    /// The move lands in the bottom row, where the 1 at the end of a place picks it up: (5, 0, 0)
    /// takes (1, 2, 3, 1) to (6, 2, 3, 1).
    /// </summary>
    public static Matrix4x4f Translation(HostVector3 translation) => (Matrix4x4f)Matrix4x4d.Translation(translation);

    /// <summary>
    /// X33 stays 1, unlike in Identity(scale): (2, 2, 2) takes (1, 0, 0, 1) to (2, 0, 0, 1), not to
    /// (2, 0, 0, 2).
    /// </summary>
    public static Matrix4x4f Scale(HostVector3 scale) => (Matrix4x4f)Matrix4x4d.Scale(scale);

    /// <inheritdoc cref="Matrix4x4d.RotationX"/>
    public static Matrix4x4f RotationX(float theta) => (Matrix4x4f)Matrix4x4d.RotationX(theta);

    /// <inheritdoc cref="Matrix4x4d.RotationX"/>
    public static Matrix4x4f RotationY(float theta) => (Matrix4x4f)Matrix4x4d.RotationY(theta);

    /// <inheritdoc cref="Matrix4x4d.RotationX"/>
    public static Matrix4x4f RotationZ(float theta) => (Matrix4x4f)Matrix4x4d.RotationZ(theta);

    /// <inheritdoc cref="Matrix4x4d.RotationX"/>
    public static Matrix4x4f Rotation(HostVector3 axis, float angle) =>
        (Matrix4x4f)Matrix4x4d.RotationAround(HostMath.Normalize(axis), angle);

    /// <inheritdoc cref="Matrix4x4d.LookAt"/>
    public static Matrix4x4f LookAt(HostVector3 eye, HostVector3 target, HostVector3 up) =>
        (Matrix4x4f)Matrix4x4d.LookAt(eye, target, up);

    /// <inheritdoc cref="Matrix4x4d.Frustum"/>
    public static Matrix4x4f Frustum(float left, float right, float bottom, float top, float near, float far) =>
        (Matrix4x4f)Matrix4x4d.Frustum(left, right, bottom, top, near, far);

    /// <inheritdoc cref="Matrix4x4d.Perspective"/>
    public static Matrix4x4f Perspective(float fov, float aspect, float near, float far) =>
        (Matrix4x4f)Matrix4x4d.Perspective(fov, aspect, near, far);

    /// <inheritdoc cref="Matrix4x4d.Orthographic(double, double, double, double, double, double)"/>
    public static Matrix4x4f Orthographic(float left, float right, float bottom, float top, float near, float far) =>
        (Matrix4x4f)Matrix4x4d.Orthographic(left, right, bottom, top, near, far);

    /// <inheritdoc cref="Matrix4x4d.Orthographic(double, double, double, double, double, double)"/>
    public static Matrix4x4f Orthographic(float width, float height, float near, float far) =>
        (Matrix4x4f)Matrix4x4d.Orthographic(width, height, near, far);
}
