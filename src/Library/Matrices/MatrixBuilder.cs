/*
 * Checks the arguments and fills matrices for MatrixFactory, which keeps one builder for doubles
 * and one for floats. New matrices come from the get delegate, which picks the class by size, and
 * are then written through Elements or SetAt. Identity ends in Diagonal, One starts from Zero, and
 * a two-dimensional array is flattened for the list overload of Build.
 */
using System.Numerics;

namespace Orvane_Tools.Core;

/// <summary>Fills new matrices of one precision.</summary>
/// <param name="get">Makes a matrix of zeros.</param>
sealed class MatrixBuilder<T, TVector, TMatrix>(Func<int, int, TMatrix> get)
    where T : struct, IFloatingPointIeee754<T>
    where TVector : IVector<T, TVector>
    where TMatrix : Matrix<T, TVector, TMatrix>
{
    public TMatrix Zero(int rows, int columns)
    {
        if (rows <= 0)
            throw new ArgumentOutOfRangeException(nameof(rows), rows, "At least one row is required.");
        if (columns <= 0)
            throw new ArgumentOutOfRangeException(nameof(columns), columns, "At least one column is required.");
        return get(rows, columns);
    }

    public TMatrix One(int rows, int columns, T scale)
    {
        var matrix = Zero(rows, columns);
        matrix.Elements.Fill(scale);
        return matrix;
    }

    public TMatrix Identity(int size, T scale)
    {
        // Checked here so that the error names size; Diagonal would blame its own array.
        if (size <= 0)
            throw new ArgumentOutOfRangeException(nameof(size), size, "The size must be at least 1.");
        return Diagonal(Components.Create(size, _ => scale));
    }

    public TMatrix Diagonal(T[] diagonalElements)
    {
        ArgumentNullException.ThrowIfNull(diagonalElements);
        int size = diagonalElements.Length;
        if (size == 0)
        {
            throw new ArgumentOutOfRangeException(
                nameof(diagonalElements), size, "The diagonal elements need at least one value.");
        }
        var matrix = get(size, size);
        // Only the diagonal is written, as the rest is already 0.
        for (int i = 0; i < size; i++)
            matrix.SetAt(i, i, diagonalElements[i]);
        return matrix;
    }

    public TMatrix Build(int rows, int columns, IReadOnlyList<T> data)
    {
        ArgumentNullException.ThrowIfNull(data);
        // As an int, 65536 * 65536 would wrap to 0 and an empty list would pass.
        long required = (long)rows * columns;
        if (data.Count != required)
        {
            throw new ArgumentOutOfRangeException(nameof(data),
                $"Rows:{rows}, Columns:{columns}, Data amount:{data.Count}, Required amount:{required}",
                "The data doesn't match the dimension of the matrix..");
        }
        var matrix = get(rows, columns);
        // Both sides run row by row: with 3 columns, data[4] goes to row 1, column 1.
        for (int i = 0; i < data.Count; i++)
            matrix.Elements[i] = data[i];
        return matrix;
    }

    public TMatrix Build(T[,] data)
    {
        ArgumentNullException.ThrowIfNull(data);
        // A two-dimensional array is enumerated with its last index running fastest, which is the
        // row by row order the other overload expects.
        return Build(data.GetLength(0), data.GetLength(1), [.. data.Cast<T>()]);
    }

    public TMatrix Build(int columnAmount, T[]?[] rows)
    {
        ArgumentNullException.ThrowIfNull(rows);
        var matrix = get(rows.Length, columnAmount);
        for (int i = 0; i < rows.Length; i++)
        {
            // For a missing row the comparison with null is false, so it passes. A row that is too
            // long would run on into the next one.
            if (rows[i]?.Length > columnAmount)
            {
                throw new ArgumentOutOfRangeException(nameof(rows),
                    $"Columns:{columnAmount}, Row length:{rows[i]!.Length}",
                    "No row can be longer than the provided column amount.");
            }
            // Row i starts at i * columnAmount, and copying from a null array copies nothing. With
            // 3 columns, the rows {1, 2} and null give 1 2 0 and 0 0 0.
            rows[i].CopyTo(matrix.Elements[(i * columnAmount)..]);
        }
        return matrix;
    }
}
