using System.Numerics;

namespace Orvane_Tools.Core;

/// <summary>
/// What matrices of both precisions have in common. The numbers lie row by row in <see cref="Elements"/>; a result's
/// class follows from its size.
/// </summary>
public abstract partial class Matrix<T, TVector, TMatrix> : ICloneable
    where T : struct, IFloatingPointIeee754<T>
    where TVector : IVector<T, TVector>
    where TMatrix : Matrix<T, TVector, TMatrix>
{
    public int Rows { get; }
    public int Columns { get; }

    private protected Matrix(int rows, int columns)
    {
        Rows = rows;
        Columns = columns;
    }

    protected internal abstract Span<T> Elements { get; }

    /// <summary>A matrix of zeros.</summary>
    private protected abstract TMatrix Zero(int rows, int columns);

    /// <summary>Takes the array itself.</summary>
    private protected abstract TVector ToVector(T[] values);

    /// <summary>Counts row by row.</summary>
    public T this[int index]
    {
        get => Elements[Check(index)];
        set => Elements[Check(index)] = value;
    }

    public T this[int row, int column]
    {
        get => Elements[Check(row, column)];
        set => Elements[Check(row, column)] = value;
    }

    int Check(int index)
    {
        int size = Rows * Columns;
        if (index < 0 || index >= size)
        {
            throw new ArgumentOutOfRangeException(nameof(index),
                $"The index must be between 0 (inclusive) and rows*columns = {size} (exclusive).");
        }
        return index;
    }

    int Check(int row, int column)
    {
        if (row < 0 || row >= Rows)
            throw new ArgumentException($"The row must be between 0 (inclusive) and {Rows} (exclusive).", nameof(row));
        if (column < 0 || column >= Columns)
        {
            throw new ArgumentException(
                $"The column must be between 0 (inclusive) and {Columns} (exclusive).", nameof(column));
        }
        return row * Columns + column;
    }

    internal virtual T GetAt(int row, int column) => Elements[row * Columns + column];

    internal void SetAt(int row, int column, T value) => Elements[row * Columns + column] = value;

    public TVector Row(int r) => ToVector(Components.Create(Columns, column => GetAt(r, column)));

    public TVector Column(int c) => ToVector(Components.Create(Rows, row => GetAt(row, c)));

    /// <summary>Rows of a fixed size go on with zeros beyond the last one, but not before the first.</summary>
    private protected static int CheckRow(int r) =>
        r >= 0 ? r : throw new ArgumentOutOfRangeException(nameof(r), "The row index must be positive.");

    /// <inheritdoc cref="CheckRow"/>
    private protected static int CheckColumn(int c) =>
        c >= 0 ? c : throw new ArgumentOutOfRangeException(nameof(c), "The column index must be positive.");

    public object Clone()
    {
        var copy = Zero(Rows, Columns);
        Elements.CopyTo(copy.Elements);
        return copy;
    }

    /// <summary>Null isn't equal to null here: ask with <c>is null</c>.</summary>
    public static bool operator ==(Matrix<T, TVector, TMatrix>? left, TMatrix? right)
    {
        if (left is null || right is null || left.Rows != right.Rows || left.Columns != right.Columns)
            return false;
        Span<T> a = left.Elements, b = right.Elements;
        for (int i = 0; i < a.Length; i++)
        {
            if (!CommonUtil.AreClose(a[i], b[i]))
                return false;
        }
        return true;
    }

    public static bool operator !=(Matrix<T, TVector, TMatrix>? left, TMatrix? right) => !(left == right);

    public override bool Equals(object? obj) => this == obj as TMatrix;

    /// <summary>Of the exact elements: matrices that are equal but for rounding may differ here.</summary>
    public override int GetHashCode() => CommonUtil.HashCode<T>(Elements);
}
