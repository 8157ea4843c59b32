using System.Numerics;

namespace Orvane_Tools.Core;

/// <summary>
/// Turns a matrix of 4x4 into its inverse, in place. Each step takes the largest number that is left as its pivot,
/// moves it to the diagonal and clears its column; at the end the moves are undone.
/// </summary>
static class Inversion
{
    const int Size = 4;

    public static bool TryInvert<T>(Span<T> matrix) where T : struct, IFloatingPointIeee754<T>
    {
        Span<bool> done = stackalloc bool[Size];
        Span<(int Row, int Column)> pivots = stackalloc (int, int)[Size];
        for (int step = 0; step < Size; step++)
        {
            var (row, column) = FindPivot(matrix, done);
            if (row < 0)
                return false;
            done[column] = true;
            pivots[step] = (row, column);
            for (int i = 0; i < Size && row != column; i++)
                CommonUtil.Swap(ref matrix[row * Size + i], ref matrix[column * Size + i]);
            if (CommonUtil.AreClose(matrix[column * Size + column], T.Zero))
                return false;
            Clear(matrix, column);
        }
        for (int step = Size - 1; step >= 0; step--)
        {
            var (row, column) = pivots[step];
            for (int i = 0; i < Size; i++)
                CommonUtil.Swap(ref matrix[i * Size + row], ref matrix[i * Size + column]);
        }
        return true;
    }

    /// <summary>The first of the largest numbers in rows and columns that aren't done; row −1 if all are 0.</summary>
    static (int Row, int Column) FindPivot<T>(Span<T> matrix, Span<bool> done) where T : INumber<T>
    {
        var pivot = (-1, -1);
        var largest = T.Zero;
        for (int i = 0; i < matrix.Length; i++)
        {
            var (row, column) = (i / Size, i % Size);
            var size = T.Abs(matrix[i]);
            if (done[row] || done[column] || size <= largest)
                continue;
            largest = size;
            pivot = (row, column);
        }
        return pivot;
    }

    static void Clear<T>(Span<T> matrix, int pivot) where T : INumber<T>
    {
        var pivotRow = matrix.Slice(pivot * Size, Size);
        var factor = T.One / pivotRow[pivot];
        pivotRow[pivot] = T.One;
        foreach (ref var element in pivotRow)
            element *= factor;
        for (int r = 0; r < Size; r++)
        {
            if (r == pivot)
                continue;
            var row = matrix.Slice(r * Size, Size);
            var share = row[pivot];
            row[pivot] = T.Zero;
            for (int i = 0; i < Size; i++)
                row[i] -= share * pivotRow[i];
        }
    }
}
