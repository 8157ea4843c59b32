namespace Orvane_Tools.Core;

/// <summary>Makes matrices of the class that fits their size, in double (…D) and single precision (…F).</summary>
public static class MatrixFactory
{
    static readonly MatrixBuilder<double, IVectorD, MatrixD> Doubles = new(GetD);
    static readonly MatrixBuilder<float, IVectorF, MatrixF> Floats = new(GetF);

    static MatrixD GetD(int rows, int columns) => (rows, columns) switch
    {
        (3, 3) => new Matrix3x3d(),
        (4, 4) => new Matrix4x4d(),
        _ => new MatrixMxNd(rows, columns),
    };

    static MatrixF GetF(int rows, int columns) => (rows, columns) switch
    {
        (3, 3) => new Matrix3x3f(),
        (4, 4) => new Matrix4x4f(),
        _ => new MatrixMxNf(rows, columns),
    };

    public static MatrixD ZeroD(int rows, int columns) => Doubles.Zero(rows, columns);

    public static MatrixF ZeroF(int rows, int columns) => Floats.Zero(rows, columns);

    /// <summary>All elements are the same.</summary>
    public static MatrixD OneD(int rows, int columns, double scale = 1) => Doubles.One(rows, columns, scale);

    /// <inheritdoc cref="OneD"/>
    public static MatrixF OneF(int rows, int columns, float scale = 1) => Floats.One(rows, columns, scale);

    public static MatrixD IdentityD(int size, double scale = 1) => Doubles.Identity(size, scale);

    public static MatrixF IdentityF(int size, float scale = 1) => Floats.Identity(size, scale);

    public static MatrixD Diagonal(double[] diagonalElements) => Doubles.Diagonal(diagonalElements);

    public static MatrixF Diagonal(float[] diagonalElements) => Floats.Diagonal(diagonalElements);

    /// <summary>From numbers that lie row by row.</summary>
    public static MatrixD Build(int rows, int columns, IReadOnlyList<double> data) =>
        Doubles.Build(rows, columns, data);

    /// <inheritdoc cref="Build(int, int, IReadOnlyList{double})"/>
    public static MatrixF Build(int rows, int columns, IReadOnlyList<float> data) =>
        Floats.Build(rows, columns, data);

    /// <summary>The first index is the row.</summary>
    public static MatrixD Build(double[,] data) => Doubles.Build(data);

    /// <inheritdoc cref="Build(double[,])"/>
    public static MatrixF Build(float[,] data) => Floats.Build(data);

    /// <summary>From rows that may be missing or too short; zeros fill them up.</summary>
    public static MatrixD Build(int columnAmount, double[]?[] rows) => Doubles.Build(columnAmount, rows);

    /// <inheritdoc cref="Build(int, double[][])"/>
    public static MatrixF Build(int columnAmount, float[]?[] rows) => Floats.Build(columnAmount, rows);
}
