namespace Orvane_Tools.Core;

partial class Matrix<T, TVector, TMatrix>
{
    public TMatrix Add(TMatrix other)
    {
        var output = Zero(Rows, Columns);
        Add(other, output);
        return output;
    }

    /// <summary>The output may be one of the two.</summary>
    public void Add(TMatrix other, TMatrix output)
    {
        CheckSize("other", other, Rows, Columns, nameof(other));
        CheckSize("output", output, Rows, Columns, nameof(output));
        AddInternal(other, output);
    }

    public TMatrix Subtract(TMatrix other)
    {
        var output = Zero(Rows, Columns);
        Subtract(other, output);
        return output;
    }

    /// <summary>The output may be one of the two.</summary>
    public void Subtract(TMatrix other, TMatrix output)
    {
        CheckSize("other", other, Rows, Columns, nameof(other));
        CheckSize("output", output, Rows, Columns, nameof(output));
        SubtractInternal(other, output);
    }

    public TMatrix Negate()
    {
        var output = Zero(Rows, Columns);
        Negate(output);
        return output;
    }

    /// <summary>The output may be the matrix itself.</summary>
    public void Negate(TMatrix output)
    {
        CheckSize("output", output, Rows, Columns, nameof(output));
        NegateInternal(output);
    }

    public TMatrix Transpose()
    {
        var output = Zero(Columns, Rows);
        Transpose(output);
        return output;
    }

    /// <summary>The output must be another matrix.</summary>
    public void Transpose(TMatrix output)
    {
        CheckSize("output", output, Columns, Rows, null);
        TransposeInternal(output);
    }

    public TMatrix Multiply(TMatrix other)
    {
        CheckInnerSize(other);
        var output = Zero(Rows, other.Columns);
        MultiplyInternal(other, output);
        return output;
    }

    /// <summary>The output must be a third matrix.</summary>
    public void Multiply(TMatrix other, TMatrix output)
    {
        CheckInnerSize(other);
        CheckSize("output", output, Rows, other.Columns, nameof(output));
        MultiplyInternal(other, output);
    }

    public TMatrix Multiply(T scale)
    {
        var output = (TMatrix)Clone();
        output.Scale(scale);
        return output;
    }

    /// <summary>Multiplies this matrix itself.</summary>
    public void Scale(T scale)
    {
        foreach (ref var element in Elements)
            element *= scale;
    }

    /// <summary>Turns all that is as near to 0 as that into 0.</summary>
    public void CoerceZero(T epsilon)
    {
        foreach (ref var element in Elements)
        {
            if (CommonUtil.AreClose(element, T.Zero, epsilon))
                element = T.Zero;
        }
    }

    void CheckInnerSize(TMatrix other)
    {
        if (Columns != other.Rows)
        {
            throw new ArgumentException("The amount of columns of the left matrix mismatch the amount of rows of the "
                + $"right matrix. (left: {Columns}, right: {other.Rows})");
        }
    }

    static void CheckSize(string which, TMatrix matrix, int rows, int columns, string? parameter)
    {
        if (matrix.Rows != rows || matrix.Columns != columns)
        {
            throw new ArgumentException($"The {which} matrix has the wrong size "
                + $"(Size: {matrix.Rows}x{matrix.Columns}, Required: {rows}x{columns}", parameter);
        }
    }

    protected virtual void AddInternal(TMatrix other, TMatrix output)
    {
        Span<T> a = Elements, b = other.Elements, sum = output.Elements;
        for (int i = 0; i < a.Length; i++)
            sum[i] = a[i] + b[i];
    }

    protected virtual void SubtractInternal(TMatrix other, TMatrix output)
    {
        Span<T> a = Elements, b = other.Elements, difference = output.Elements;
        for (int i = 0; i < a.Length; i++)
            difference[i] = a[i] - b[i];
    }

    protected virtual void NegateInternal(TMatrix output)
    {
        Span<T> a = Elements, negative = output.Elements;
        for (int i = 0; i < a.Length; i++)
            negative[i] = -a[i];
    }

    protected virtual void TransposeInternal(TMatrix output)
    {
        Span<T> a = Elements, turned = output.Elements;
        for (int row = 0; row < Rows; row++)
        {
            for (int column = 0; column < Columns; column++)
                turned[column * Rows + row] = a[row * Columns + column];
        }
    }

    protected virtual void MultiplyInternal(TMatrix other, TMatrix output)
    {
        Span<T> a = Elements, b = other.Elements, product = output.Elements;
        int width = other.Columns;
        product.Clear();
        for (int row = 0; row < Rows; row++)
        {
            var sums = product.Slice(row * width, width);
            for (int i = 0; i < Columns; i++)
            {
                var factor = a[row * Columns + i];
                var otherRow = b.Slice(i * width, width);
                for (int column = 0; column < sums.Length; column++)
                    sums[column] += factor * otherRow[column];
            }
        }
    }
}
