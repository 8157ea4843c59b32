using System.Runtime.InteropServices;

namespace Orvane_Tools.Core;

/// <summary>
/// Moves, turns and projects places in space, in single precision. A place is a row with a 1 at its end,
/// <c>place * matrix</c>; what happens first stands first, <c>turn * move</c>. Goes together with matrices of any
/// size. <see cref="System.Numerics.Matrix4x4"/> doesn't, but multiplies and inverts several times as fast and leaves
/// no garbage.
/// </summary>
public sealed partial class Matrix4x4f : MatrixF
{
    Block4<HostVector4> rows;

    public Matrix4x4f() : base(4, 4)
    {
    }

    public Matrix4x4f(
        float x00, float x01, float x02, float x03,
        float x10, float x11, float x12, float x13,
        float x20, float x21, float x22, float x23,
        float x30, float x31, float x32, float x33) : this()
    {
        Row0 = new(x00, x01, x02, x03);
        Row1 = new(x10, x11, x12, x13);
        Row2 = new(x20, x21, x22, x23);
        Row3 = new(x30, x31, x32, x33);
    }

    public Matrix4x4f(ValueStore info) : this() => ReadElements(info);

    public static Matrix4x4f FromRows(HostVector4 row0, HostVector4 row1, HostVector4 row2, HostVector4 row3) =>
        new() { Row0 = row0, Row1 = row1, Row2 = row2, Row3 = row3 };

    public static Matrix4x4f FromColumns(
        HostVector4 column0, HostVector4 column1, HostVector4 column2, HostVector4 column3) =>
        new() { Column0 = column0, Column1 = column1, Column2 = column2, Column3 = column3 };

    protected internal override Span<float> Elements => MemoryMarshal.Cast<HostVector4, float>(rows[..]);

    public ref float X00 => ref Elements[0];
    public ref float X01 => ref Elements[1];
    public ref float X02 => ref Elements[2];
    public ref float X03 => ref Elements[3];
    public ref float X10 => ref Elements[4];
    public ref float X11 => ref Elements[5];
    public ref float X12 => ref Elements[6];
    public ref float X13 => ref Elements[7];
    public ref float X20 => ref Elements[8];
    public ref float X21 => ref Elements[9];
    public ref float X22 => ref Elements[10];
    public ref float X23 => ref Elements[11];
    public ref float X30 => ref Elements[12];
    public ref float X31 => ref Elements[13];
    public ref float X32 => ref Elements[14];
    public ref float X33 => ref Elements[15];

    public ref HostVector4 Row0 => ref rows[0];
    public ref HostVector4 Row1 => ref rows[1];
    public ref HostVector4 Row2 => ref rows[2];
    public ref HostVector4 Row3 => ref rows[3];

    public HostVector4 Column0 { get => Column(0); set => SetColumn(0, value); }
    public HostVector4 Column1 { get => Column(1); set => SetColumn(1, value); }
    public HostVector4 Column2 { get => Column(2); set => SetColumn(2, value); }
    public HostVector4 Column3 { get => Column(3); set => SetColumn(3, value); }

    /// <summary>Zeros beyond the last row.</summary>
    public new HostVector4 Row(int r) => CheckRow(r) < 4 ? rows[r] : HostVector4.Zero;

    /// <summary>Zeros beyond the last column.</summary>
    public new HostVector4 Column(int c) =>
        new(GetAt(0, CheckColumn(c)), GetAt(1, c), GetAt(2, c), GetAt(3, c));

    void SetColumn(int c, HostVector4 value)
    {
        SetAt(0, c, value.X);
        SetAt(1, c, value.Y);
        SetAt(2, c, value.Z);
        SetAt(3, c, value.W);
    }

    internal override float GetAt(int row, int column) =>
        (uint)row < 4 && (uint)column < 4 ? rows[row][column] : 0;

    /// <summary>What undoes this matrix.</summary>
    public Matrix4x4f Invert()
    {
        var inverse = (Matrix4x4f)Clone();
        if (!Inversion.TryInvert(inverse.Elements))
            throw new InvalidOperationException("MatrixUtil is singular and cannot be inverted.");
        return inverse;
    }

    public static Matrix4x4f operator +(Matrix4x4f left, Matrix4x4f right) => (Matrix4x4f)left.Add(right);

    public static Matrix4x4f operator -(Matrix4x4f left, Matrix4x4f right) => (Matrix4x4f)left.Subtract(right);

    public static Matrix4x4f operator -(Matrix4x4f matrix) => (Matrix4x4f)matrix.Negate();

    public static Matrix4x4f operator *(Matrix4x4f left, Matrix4x4f right) =>
        FromRows(left.Row0 * right, left.Row1 * right, left.Row2 * right, left.Row3 * right);

    public static Matrix4x4f operator *(Matrix4x4f matrix, float scale) => (Matrix4x4f)matrix.Multiply(scale);

    public static Matrix4x4f operator *(float scale, Matrix4x4f matrix) => matrix * scale;

    /// <summary>The vector is a row.</summary>
    public static HostVector4 operator *(HostVector4 left, Matrix4x4f right) =>
        left.X * right.Row0 + left.Y * right.Row1 + left.Z * right.Row2 + left.W * right.Row3;

    /// <summary>The vector is a column.</summary>
    public static HostVector4 operator *(Matrix4x4f left, HostVector4 right) =>
        left.Column0 * right.X + left.Column1 * right.Y + left.Column2 * right.Z + left.Column3 * right.W;

    public static implicit operator Matrix4x4d(Matrix4x4f matrix) => (Matrix4x4d)(MatrixD)matrix;

    // Without this one the compiler couldn't choose between the one above and the base's.
    public static implicit operator MatrixD(Matrix4x4f matrix) => (MatrixF)matrix;

    /// <summary>Only another matrix of this very class can be equal; <c>==</c> compares with any.</summary>
    public override bool Equals(object? obj) => obj is Matrix4x4f && base.Equals(obj);

    public override int GetHashCode() => CommonUtil.HashCode(Row0, Row1, Row2, Row3);
}
