using System.Runtime.InteropServices;

namespace Orvane_Tools.Core;

/// <summary>Three rows of three numbers in single precision.</summary>
public sealed class Matrix3x3f : MatrixF
{
    Block3<HostVector3> rows;

    public Matrix3x3f() : base(3, 3)
    {
    }

    public Matrix3x3f(
        float x00, float x01, float x02,
        float x10, float x11, float x12,
        float x20, float x21, float x22) : this()
    {
        Row0 = new(x00, x01, x02);
        Row1 = new(x10, x11, x12);
        Row2 = new(x20, x21, x22);
    }

    public Matrix3x3f(ValueStore info) : this() => ReadElements(info);

    public static Matrix3x3f FromRows(HostVector3 row0, HostVector3 row1, HostVector3 row2) =>
        new() { Row0 = row0, Row1 = row1, Row2 = row2 };

    public static Matrix3x3f FromColumns(HostVector3 column0, HostVector3 column1, HostVector3 column2) =>
        new() { Column0 = column0, Column1 = column1, Column2 = column2 };

    protected internal override Span<float> Elements => MemoryMarshal.Cast<HostVector3, float>(rows[..]);

    public ref float X00 => ref Elements[0];
    public ref float X01 => ref Elements[1];
    public ref float X02 => ref Elements[2];
    public ref float X10 => ref Elements[3];
    public ref float X11 => ref Elements[4];
    public ref float X12 => ref Elements[5];
    public ref float X20 => ref Elements[6];
    public ref float X21 => ref Elements[7];
    public ref float X22 => ref Elements[8];

    public ref HostVector3 Row0 => ref rows[0];
    public ref HostVector3 Row1 => ref rows[1];
    public ref HostVector3 Row2 => ref rows[2];

    public HostVector3 Column0 { get => Column(0); set => (X00, X10, X20) = (value.X, value.Y, value.Z); }
    public HostVector3 Column1 { get => Column(1); set => (X01, X11, X21) = (value.X, value.Y, value.Z); }
    public HostVector3 Column2 { get => Column(2); set => (X02, X12, X22) = (value.X, value.Y, value.Z); }

    /// <summary>Zeros beyond the last row.</summary>
    public new HostVector3 Row(int r) => CheckRow(r) < 3 ? rows[r] : HostVector3.Zero;

    /// <summary>Zeros beyond the last column.</summary>
    public new HostVector3 Column(int c) =>
        new(GetAt(0, CheckColumn(c)), GetAt(1, c), GetAt(2, c));

    internal override float GetAt(int row, int column) =>
        (uint)row < 3 && (uint)column < 3 ? rows[row][column] : 0;

    public static Matrix3x3f operator +(Matrix3x3f left, Matrix3x3f right) => (Matrix3x3f)left.Add(right);

    public static Matrix3x3f operator -(Matrix3x3f left, Matrix3x3f right) => (Matrix3x3f)left.Subtract(right);

    public static Matrix3x3f operator -(Matrix3x3f matrix) => (Matrix3x3f)matrix.Negate();

    public static Matrix3x3f operator *(Matrix3x3f left, Matrix3x3f right) =>
        FromRows(left.Row0 * right, left.Row1 * right, left.Row2 * right);

    public static Matrix3x3f operator *(Matrix3x3f matrix, float scale) => (Matrix3x3f)matrix.Multiply(scale);

    public static Matrix3x3f operator *(float scale, Matrix3x3f matrix) => matrix * scale;

    /// <summary>The vector is a row.</summary>
    public static HostVector3 operator *(HostVector3 left, Matrix3x3f right) =>
        left.X * right.Row0 + left.Y * right.Row1 + left.Z * right.Row2;

    /// <summary>The vector is a column.</summary>
    public static HostVector3 operator *(Matrix3x3f left, HostVector3 right) =>
        left.Column0 * right.X + left.Column1 * right.Y + left.Column2 * right.Z;

    public static implicit operator Matrix3x3d(Matrix3x3f matrix) => (Matrix3x3d)(MatrixD)matrix;

    // Without this one the compiler couldn't choose between the one above and the base's.
    public static implicit operator MatrixD(Matrix3x3f matrix) => (MatrixF)matrix;

    /// <summary>Only another matrix of this very class can be equal; <c>==</c> compares with any.</summary>
    public override bool Equals(object? obj) => obj is Matrix3x3f && base.Equals(obj);

    public override int GetHashCode() => CommonUtil.HashCode(Row0, Row1, Row2);
}
