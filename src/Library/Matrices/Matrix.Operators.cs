namespace Orvane_Tools.Core;

partial class Matrix<T, TVector, TMatrix>
{
    public static TMatrix operator +(Matrix<T, TVector, TMatrix> left, TMatrix right) => left.Add(right);

    public static TMatrix operator -(Matrix<T, TVector, TMatrix> left, TMatrix right) => left.Subtract(right);

    public static TMatrix operator -(Matrix<T, TVector, TMatrix> matrix) => matrix.Negate();

    public static TMatrix operator *(Matrix<T, TVector, TMatrix> left, TMatrix right) => left.Multiply(right);

    public static TMatrix operator *(Matrix<T, TVector, TMatrix> matrix, T scale) => matrix.Multiply(scale);

    public static TMatrix operator *(T scale, Matrix<T, TVector, TMatrix> matrix) => matrix.Multiply(scale);

    /// <summary>The vector is a row.</summary>
    public static TVector operator *(TVector left, Matrix<T, TVector, TMatrix> right)
    {
        ArgumentNullException.ThrowIfNull(left);
        if (left.Dimension != right.Rows)
        {
            throw new ArgumentException(
                "The dimension of the vector must match the amount of rows in the matrix.", nameof(right));
        }
        var product = new T[right.Columns];
        for (int column = 0; column < right.Columns; column++)
        {
            for (int row = 0; row < right.Rows; row++)
                product[column] += left[row] * right.GetAt(row, column);
        }
        return right.ToVector(product);
    }

    /// <summary>The vector is a column.</summary>
    public static TVector operator *(Matrix<T, TVector, TMatrix> left, TVector right)
    {
        ArgumentNullException.ThrowIfNull(right);
        if (right.Dimension != left.Columns)
        {
            throw new ArgumentException(
                "The dimension of the vector must match the amount of columns in the matrix.", nameof(right));
        }
        var product = new T[left.Rows];
        for (int row = 0; row < left.Rows; row++)
        {
            for (int column = 0; column < left.Columns; column++)
                product[row] += left.GetAt(row, column) * right[column];
        }
        return left.ToVector(product);
    }
}
