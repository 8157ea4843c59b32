namespace Orvane_Tools.Core;

/// <summary>A matrix of any size in single precision.</summary>
public sealed class MatrixMxNf : MatrixF
{
    readonly float[] data;

    public MatrixMxNf(int rows, int columns) : base(rows, columns) => data = MatrixData.Create<float>(rows, columns);

    /// <summary>Copies the numbers, which lie row by row.</summary>
    public MatrixMxNf(int rows, int columns, IReadOnlyList<float> data)
        : this(rows, columns, MatrixData.Copy(rows, columns, data))
    {
    }

    /// <summary>Keeps the array itself: who writes one writes both.</summary>
    public MatrixMxNf(int rows, int columns, float[] data) : base(rows, columns) =>
        this.data = MatrixData.Check(rows, columns, data);

    public MatrixMxNf(ValueStore info) : this(MatrixData.Read<float>(info))
    {
    }

    MatrixMxNf((int Rows, int Columns, float[] Data) stored) : this(stored.Rows, stored.Columns, stored.Data)
    {
    }

    protected internal override Span<float> Elements => data;

    private protected override void WriteElements(ValueStore info) => MatrixData.Write(info, Columns, data);
}
