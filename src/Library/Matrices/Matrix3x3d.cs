using System.Runtime.InteropServices;

namespace Orvane_Tools.Core;

/// <summary>Three rows of three numbers in double precision.</summary>
public sealed class Matrix3x3d : MatrixD
{
    Block3<Vector3d> rows;

    public Matrix3x3d() : base(3, 3)
    {
    }

    public Matrix3x3d(
        double x00, double x01, double x02,
        double x10, double x11, double x12,
        double x20, double x21, double x22) : this()
    {
        Row0 = new(x00, x01, x02);
        Row1 = new(x10, x11, x12);
        Row2 = new(x20, x21, x22);
    }

    public Matrix3x3d(ValueStore info) : this() => ReadElements(info);

    public static Matrix3x3d FromRows(Vector3d row0, Vector3d row1, Vector3d row2) =>
        new() { Row0 = row0, Row1 = row1, Row2 = row2 };

    public static Matrix3x3d FromColumns(Vector3d column0, Vector3d column1, Vector3d column2) =>
        new() { Column0 = column0, Column1 = column1, Column2 = column2 };

    protected internal override Span<double> Elements => MemoryMarshal.Cast<Vector3d, double>(rows[..]);

    public ref double X00 => ref Elements[0];
    public ref double X01 => ref Elements[1];
    public ref double X02 => ref Elements[2];
    public ref double X10 => ref Elements[3];
    public ref double X11 => ref Elements[4];
    public ref double X12 => ref Elements[5];
    public ref double X20 => ref Elements[6];
    public ref double X21 => ref Elements[7];
    public ref double X22 => ref Elements[8];

    public ref Vector3d Row0 => ref rows[0];
    public ref Vector3d Row1 => ref rows[1];
    public ref Vector3d Row2 => ref rows[2];

    public Vector3d Column0 { get => Column(0); set => (X00, X10, X20) = (value.X, value.Y, value.Z); }
    public Vector3d Column1 { get => Column(1); set => (X01, X11, X21) = (value.X, value.Y, value.Z); }
    public Vector3d Column2 { get => Column(2); set => (X02, X12, X22) = (value.X, value.Y, value.Z); }

    /// <summary>Zeros beyond the last row.</summary>
    public new Vector3d Row(int r) => CheckRow(r) < 3 ? rows[r] : Vector3d.Zero;

    /// <summary>Zeros beyond the last column.</summary>
    public new Vector3d Column(int c) =>
        new(GetAt(0, CheckColumn(c)), GetAt(1, c), GetAt(2, c));

    internal override double GetAt(int row, int column) =>
        (uint)row < 3 && (uint)column < 3 ? rows[row][column] : 0;

    public static Matrix3x3d operator +(Matrix3x3d left, Matrix3x3d right) => (Matrix3x3d)left.Add(right);

    public static Matrix3x3d operator -(Matrix3x3d left, Matrix3x3d right) => (Matrix3x3d)left.Subtract(right);

    public static Matrix3x3d operator -(Matrix3x3d matrix) => (Matrix3x3d)matrix.Negate();

    public static Matrix3x3d operator *(Matrix3x3d left, Matrix3x3d right) =>
        FromRows(left.Row0 * right, left.Row1 * right, left.Row2 * right);

    public static Matrix3x3d operator *(Matrix3x3d matrix, double scale) => (Matrix3x3d)matrix.Multiply(scale);

    public static Matrix3x3d operator *(double scale, Matrix3x3d matrix) => matrix * scale;

    /// <summary>The vector is a row.</summary>
    public static Vector3d operator *(Vector3d left, Matrix3x3d right) =>
        left.X * right.Row0 + left.Y * right.Row1 + left.Z * right.Row2;

    /// <summary>The vector is a column.</summary>
    public static Vector3d operator *(Matrix3x3d left, Vector3d right) =>
        left.Column0 * right.X + left.Column1 * right.Y + left.Column2 * right.Z;

    /// <summary>Only another matrix of this very class can be equal; <c>==</c> compares with any.</summary>
    public override bool Equals(object? obj) => obj is Matrix3x3d && base.Equals(obj);

    public override int GetHashCode() => CommonUtil.HashCode(Row0, Row1, Row2);
}
