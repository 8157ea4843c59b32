namespace Orvane_Tools.Core;

partial struct Vector3d
{
    public static implicit operator Vector3d(HostVector2 vector) => new(vector.X, vector.Y);

    public static implicit operator Vector3d(HostVector3 vector) => new(vector.X, vector.Y, vector.Z);

    public static explicit operator Vector3d(HostVector4 vector) => new(vector.X, vector.Y, vector.Z);

    public static explicit operator HostVector2(Vector3d vector) => new((float)vector.X, (float)vector.Y);

    public static explicit operator HostVector3(Vector3d vector) =>
        new((float)vector.X, (float)vector.Y, (float)vector.Z);

    public static explicit operator HostVector4(Vector3d vector) => new((HostVector3)vector, 0);

    public static explicit operator Vector2d(Vector3d vector) => new(vector.X, vector.Y);

    public static implicit operator Vector4d(Vector3d vector) => new(vector.X, vector.Y, vector.Z);
}
