namespace Orvane_Tools.Core;

/// <summary>A matrix of any size in double precision.</summary>
public sealed class MatrixMxNd : MatrixD
{
    readonly double[] data;

    public MatrixMxNd(int rows, int columns) : base(rows, columns) => data = MatrixData.Create<double>(rows, columns);

    /// <summary>Copies the numbers, which lie row by row.</summary>
    public MatrixMxNd(int rows, int columns, IReadOnlyList<double> data)
        : this(rows, columns, MatrixData.Copy(rows, columns, data))
    {
    }

    /// <summary>Keeps the array itself: who writes one writes both.</summary>
    public MatrixMxNd(int rows, int columns, double[] data) : base(rows, columns) =>
        this.data = MatrixData.Check(rows, columns, data);

    public MatrixMxNd(ValueStore info) : this(MatrixData.Read<double>(info))
    {
    }

    MatrixMxNd((int Rows, int Columns, double[] Data) stored) : this(stored.Rows, stored.Columns, stored.Data)
    {
    }

    protected internal override Span<double> Elements => data;

    private protected override void WriteElements(ValueStore info) => MatrixData.Write(info, Columns, data);
}
