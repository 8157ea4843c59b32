namespace Orvane_Tools.Core;

/// <summary>A matrix in single precision, of whatever class.</summary>
public abstract class MatrixF(int rows, int columns) : Matrix<float, IVectorF, MatrixF>(rows, columns)
{
    private protected sealed override string Precision => "Float";

    private protected sealed override MatrixF Zero(int rows, int columns) => MatrixFactory.ZeroF(rows, columns);

    private protected sealed override IVectorF ToVector(float[] values) => VectorNf.Adopt(values);

    /// <summary>Turns what may be left over from rounding into 0.</summary>
    public void CoerceZero() => CoerceZero(CommonUtil.FloatEpsilon);

    public static implicit operator MatrixD(MatrixF matrix)
    {
        var output = MatrixFactory.ZeroD(matrix.Rows, matrix.Columns);
        for (int i = 0; i < output.Elements.Length; i++)
            output.Elements[i] = matrix.Elements[i];
        return output;
    }
}
