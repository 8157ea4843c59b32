/*
 * Binds the general matrix to double precision, taking new matrices from MatrixFactory so that
 * their class fits their size, and narrows them to single precision.
 */
namespace Orvane_Tools.Core;

/// <summary>A matrix in double precision, of whatever class.</summary>
public abstract class MatrixD(int rows, int columns) : Matrix<double, IVectorD, MatrixD>(rows, columns)
{
    private protected sealed override string Precision => "Double";

    private protected sealed override MatrixD Zero(int rows, int columns) => MatrixFactory.ZeroD(rows, columns);

    private protected sealed override IVectorD ToVector(double[] values) => VectorFactory.Adopt(values);

    /// <summary>Turns −0 into 0.</summary>
    public void CoerceZero() => CoerceZero(double.Epsilon);

    public static explicit operator MatrixF(MatrixD matrix)
    {
        var output = MatrixFactory.ZeroF(matrix.Rows, matrix.Columns);
        // Digits beyond single precision are rounded off, and a number too large for it, such as
        // 1e300, becomes infinity.
        for (int i = 0; i < output.Elements.Length; i++)
            output.Elements[i] = (float)matrix.Elements[i];
        return output;
    }
}
