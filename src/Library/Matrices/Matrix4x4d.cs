/*
 * Holds a 4x4 matrix as four row vectors, the one store behind its different views. Elements sees
 * them as 16 doubles, X00 to X33 and Row0 to Row3 hand out references into them, and the columns
 * are copied out and in number by number. Sums, differences and scaling go to the base class and
 * are cast back, while products are worked out here from the rows.
 */
using System.Runtime.InteropServices;

namespace Orvane_Tools.Core;

/// <summary>
/// Moves, turns and projects places in space, in double precision. A place is a row with a 1 at its end,
/// <c>place * matrix</c>; what happens first stands first, <c>turn * move</c>.
/// </summary>
public sealed partial class Matrix4x4d : MatrixD
{
    Block4<Vector4d> rows;

    public Matrix4x4d() : base(4, 4)
    {
    }

    /// <summary>
    /// The numbers come row by row, so a translation stands in the last four, not in every fourth
    /// one.
    /// </summary>
    public Matrix4x4d(
        double x00, double x01, double x02, double x03,
        double x10, double x11, double x12, double x13,
        double x20, double x21, double x22, double x23,
        double x30, double x31, double x32, double x33) : this()
    {
        Row0 = new(x00, x01, x02, x03);
        Row1 = new(x10, x11, x12, x13);
        Row2 = new(x20, x21, x22, x23);
        Row3 = new(x30, x31, x32, x33);
    }

    public Matrix4x4d(ValueStore info) : this() => ReadElements(info);

    public static Matrix4x4d FromRows(Vector4d row0, Vector4d row1, Vector4d row2, Vector4d row3) =>
        new() { Row0 = row0, Row1 = row1, Row2 = row2, Row3 = row3 };

    /// <summary>
    /// Each vector is spread over the four rows: column1.X lands in X01 and column1.W in X31.
    /// </summary>
    public static Matrix4x4d FromColumns(Vector4d column0, Vector4d column1, Vector4d column2, Vector4d column3) =>
        new() { Column0 = column0, Column1 = column1, Column2 = column2, Column3 = column3 };

    /// <summary>
    /// Nothing is copied, so a write to the span changes the matrix. The cast needs a Vector4d to
    /// be just its four doubles, in order.
    /// </summary>
    protected internal override Span<double> Elements => MemoryMarshal.Cast<Vector4d, double>(rows[..]);

    /// <summary>
    /// Row r, column c is element 4 * r + c, so X12 is element 6. Being references, these can be
    /// assigned although they have no setter.
    /// </summary>
    public ref double X00 => ref Elements[0];
    public ref double X01 => ref Elements[1];
    public ref double X02 => ref Elements[2];
    public ref double X03 => ref Elements[3];
    public ref double X10 => ref Elements[4];
    public ref double X11 => ref Elements[5];
    public ref double X12 => ref Elements[6];
    public ref double X13 => ref Elements[7];
    public ref double X20 => ref Elements[8];
    public ref double X21 => ref Elements[9];
    public ref double X22 => ref Elements[10];
    public ref double X23 => ref Elements[11];
    public ref double X30 => ref Elements[12];
    public ref double X31 => ref Elements[13];
    public ref double X32 => ref Elements[14];
    public ref double X33 => ref Elements[15];

    public ref Vector4d Row0 => ref rows[0];
    public ref Vector4d Row1 => ref rows[1];
    public ref Vector4d Row2 => ref rows[2];
    public ref Vector4d Row3 => ref rows[3];

    /// <summary>
    /// A column's numbers lie four apart, so unlike a row it can't be handed out by reference: what
    /// is read is a copy, and a change must be assigned back.
    /// </summary>
    public Vector4d Column0 { get => Column(0); set => SetColumn(0, value); }
    public Vector4d Column1 { get => Column(1); set => SetColumn(1, value); }
    public Vector4d Column2 { get => Column(2); set => SetColumn(2, value); }
    public Vector4d Column3 { get => Column(3); set => SetColumn(3, value); }

    /// <summary>Zeros beyond the last row.</summary>
    public new Vector4d Row(int r) => CheckRow(r) < 4 ? rows[r] : Vector4d.Zero;

    /// <summary>Zeros beyond the last column.</summary>
    public new Vector4d Column(int c) =>
        new(GetAt(0, CheckColumn(c)), GetAt(1, c), GetAt(2, c), GetAt(3, c));

    void SetColumn(int c, Vector4d value)
    {
        SetAt(0, c, value.X);
        SetAt(1, c, value.Y);
        SetAt(2, c, value.Z);
        SetAt(3, c, value.W);
    }

    /// <summary>
    /// As uint a negative index becomes huge, so one comparison catches both ends. Column relies on
    /// the 0 for a column past the fourth.
    /// </summary>
    internal override double GetAt(int row, int column) =>
        (uint)row < 4 && (uint)column < 4 ? rows[row][column] : 0;

    /// <summary>What undoes this matrix.</summary>
    public Matrix4x4d Invert()
    {
        // TryInvert works in place, so it is given the elements of a clone, which is dropped if
        // the inversion fails.
        var inverse = (Matrix4x4d)Clone();
        if (!Inversion.TryInvert(inverse.Elements))
            throw new InvalidOperationException("Matrix is singular and cannot be inverted.");
        return inverse;
    }

    /// <summary>
    /// The cast needs a Matrix4x4d from the base's method; that is the class MatrixFactory makes
    /// for 4x4.
    /// </summary>
    public static Matrix4x4d operator +(Matrix4x4d left, Matrix4x4d right) => (Matrix4x4d)left.Add(right);

    public static Matrix4x4d operator -(Matrix4x4d left, Matrix4x4d right) => (Matrix4x4d)left.Subtract(right);

    public static Matrix4x4d operator -(Matrix4x4d matrix) => (Matrix4x4d)matrix.Negate();

    /// <summary>
    /// Each row of the left matrix is sent through the right one as a row vector. Translation by
    /// (1, 0, 0) times Scale by (2, 2, 2) has the last row (2, 0, 0, 1): the move comes first and
    /// is doubled too.
    /// </summary>
    public static Matrix4x4d operator *(Matrix4x4d left, Matrix4x4d right) =>
        FromRows(left.Row0 * right, left.Row1 * right, left.Row2 * right, left.Row3 * right);

    public static Matrix4x4d operator *(Matrix4x4d matrix, double scale) => (Matrix4x4d)matrix.Multiply(scale);

    public static Matrix4x4d operator *(double scale, Matrix4x4d matrix) => matrix * scale;

    /// <summary>The vector is a row.</summary>
    public static Vector4d operator *(Vector4d left, Matrix4x4d right) =>
        left.X * right.Row0 + left.Y * right.Row1 + left.Z * right.Row2 + left.W * right.Row3;

    /// <summary>The vector is a column.</summary>
    public static Vector4d operator *(Matrix4x4d left, Vector4d right) =>
        left.Column0 * right.X + left.Column1 * right.Y + left.Column2 * right.Z + left.Column3 * right.W;

    /// <summary>Only another matrix of this very class can be equal; <c>==</c> compares with any.</summary>
    public override bool Equals(object? obj) => obj is Matrix4x4d && base.Equals(obj);

    /// <summary>
    /// The hash follows the numbers, which stay writable, so a matrix mustn't change while it is a
    /// key in a hash table.
    /// </summary>
    public override int GetHashCode() => CommonUtil.HashCode(Row0, Row1, Row2, Row3);
}
