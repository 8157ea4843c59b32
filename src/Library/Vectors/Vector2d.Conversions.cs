namespace Orvane_Tools.Core;

partial struct Vector2d
{
    public static implicit operator Vector2d(HostVector2 vector) => new(vector.X, vector.Y);

    public static explicit operator Vector2d(HostVector3 vector) => new(vector.X, vector.Y);

    public static explicit operator Vector2d(HostVector4 vector) => new(vector.X, vector.Y);

    public static explicit operator HostVector2(Vector2d vector) => new((float)vector.X, (float)vector.Y);

    public static explicit operator HostVector3(Vector2d vector) => new((HostVector2)vector, 0);

    public static explicit operator HostVector4(Vector2d vector) => new((HostVector2)vector, 0, 0);

    public static implicit operator Vector3d(Vector2d vector) => new(vector.X, vector.Y);

    public static implicit operator Vector4d(Vector2d vector) => new(vector.X, vector.Y);
}
