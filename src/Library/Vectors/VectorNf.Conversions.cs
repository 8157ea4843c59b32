namespace Orvane_Tools.Core;

partial struct VectorNf
{
    public static implicit operator VectorNf(HostVector2 vector) => Adopt([vector.X, vector.Y]);

    public static implicit operator VectorNf(HostVector3 vector) => Adopt([vector.X, vector.Y, vector.Z]);

    public static implicit operator VectorNf(HostVector4 vector) => Adopt([vector.X, vector.Y, vector.Z, vector.W]);

    public static explicit operator VectorNf(Vector2d vector) => (HostVector2)vector;

    public static explicit operator VectorNf(Vector3d vector) => (HostVector3)vector;

    public static explicit operator VectorNf(Vector4d vector) => (HostVector4)vector;

    public static explicit operator VectorNf(VectorNd vector) =>
        Adopt(Components.Create(vector.Dimension, index => (float)vector[index]));

    public static explicit operator HostVector2(VectorNf vector) => new(vector[0], vector[1]);

    public static explicit operator HostVector3(VectorNf vector) => new(vector[0], vector[1], vector[2]);

    public static explicit operator HostVector4(VectorNf vector) => new(vector[0], vector[1], vector[2], vector[3]);

    public static explicit operator Vector2d(VectorNf vector) => (HostVector2)vector;

    public static explicit operator Vector3d(VectorNf vector) => (HostVector3)vector;

    public static explicit operator Vector4d(VectorNf vector) => (HostVector4)vector;
}
