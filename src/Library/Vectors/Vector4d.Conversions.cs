namespace Orvane_Tools.Core;

partial struct Vector4d
{
    public static implicit operator Vector4d(HostVector2 vector) => new(vector.X, vector.Y);

    public static implicit operator Vector4d(HostVector3 vector) => new(vector.X, vector.Y, vector.Z);

    public static implicit operator Vector4d(HostVector4 vector) => new(vector.X, vector.Y, vector.Z, vector.W);

    public static explicit operator HostVector2(Vector4d vector) => new((float)vector.X, (float)vector.Y);

    public static explicit operator HostVector3(Vector4d vector) => new((HostVector2)vector, (float)vector.Z);

    public static explicit operator HostVector4(Vector4d vector) => new((HostVector3)vector, (float)vector.W);

    public static explicit operator Vector2d(Vector4d vector) => new(vector.X, vector.Y);

    public static explicit operator Vector3d(Vector4d vector) => new(vector.X, vector.Y, vector.Z);
}
