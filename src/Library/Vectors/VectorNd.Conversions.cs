namespace Orvane_Tools.Core;

partial struct VectorNd
{
    public static implicit operator VectorNd(HostVector2 vector) => Adopt([vector.X, vector.Y]);

    public static implicit operator VectorNd(HostVector3 vector) => Adopt([vector.X, vector.Y, vector.Z]);

    public static implicit operator VectorNd(HostVector4 vector) => Adopt([vector.X, vector.Y, vector.Z, vector.W]);

    public static implicit operator VectorNd(Vector2d vector) => Adopt([vector.X, vector.Y]);

    public static implicit operator VectorNd(Vector3d vector) => Adopt([vector.X, vector.Y, vector.Z]);

    public static implicit operator VectorNd(Vector4d vector) => Adopt([vector.X, vector.Y, vector.Z, vector.W]);

    public static implicit operator VectorNd(VectorNf vector) =>
        Adopt(Components.Create<double>(vector.Dimension, index => vector[index]));

    public static explicit operator Vector2d(VectorNd vector) => new(vector[0], vector[1]);

    public static explicit operator Vector3d(VectorNd vector) => new(vector[0], vector[1], vector[2]);

    public static explicit operator Vector4d(VectorNd vector) => new(vector[0], vector[1], vector[2], vector[3]);

    public static explicit operator HostVector2(VectorNd vector) => (HostVector2)(Vector2d)vector;

    public static explicit operator HostVector3(VectorNd vector) => (HostVector3)(Vector3d)vector;

    public static explicit operator HostVector4(VectorNd vector) => (HostVector4)(Vector4d)vector;
}
