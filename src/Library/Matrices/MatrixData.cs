/*
 * Serves MatrixMxNd and MatrixMxNf, which keep their numbers in one array, row by row. Their
 * constructors get that array from Create, Copy or Check, which reject sizes below 1, or from Read
 * when the matrix comes from a store. Write adds only the text, while Read also needs "rows" and
 * "columns" in the store to check the text against.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.Serialization;

namespace Orvane_Tools.Core;

/// <summary>The numbers of a matrix of any size, as an array or a text: "1 2;3 4" has two rows.</summary>
static class MatrixData
{
    public static T[] Create<T>(int rows, int columns)
    {
        CheckSize(rows, columns);
        // With checked, a size such as 65536x65536 throws instead of wrapping to an empty array.
        return new T[checked(rows * columns)];
    }

    public static T[] Copy<T>(int rows, int columns, IReadOnlyList<T> data)
    {
        CheckSize(rows, columns);
        CheckData(rows, columns, data);
        return [.. data];
    }

    public static T[] Check<T>(int rows, int columns, T[] data)
    {
        CheckSize(rows, columns);
        CheckData(rows, columns, data);
        // The caller's own array comes back, where Copy makes a new one.
        return data;
    }

    static void CheckSize(int rows, int columns)
    {
        if (rows <= 0)
            throw new ArgumentException("A matrix needs at least one row.", nameof(rows));
        if (columns <= 0)
            throw new ArgumentException("A matrix needs at least one column.", nameof(columns));
    }

    static void CheckData<T>(int rows, int columns, IReadOnlyList<T> data)
    {
        if (data == null)
            throw new ArgumentNullException(nameof(data), "The matrix data cannot be null.");
        if (data.Count != (long)rows * columns)
            throw new ArgumentException("The data length must be equal to rows*columns.");
    }

    public static void Write<T>(ValueStore info, int columns, T[] data) where T : IFormattable
    {
        // The invariant culture keeps the decimal sign a point on every machine. Six numbers in 3
        // columns become "1 2 3;4 5 6".
        var rows = data.Select(element => element.ToString(null, CultureInfo.InvariantCulture)).Chunk(columns);
        info.Add("data", string.Join(';', rows.Select(row => string.Join(' ', row))));
    }

    /// <summary>Without a text all numbers are 0. Nothing is reserved that the text doesn't fill.</summary>
    public static (int Rows, int Columns, T[] Data) Read<T>(ValueStore info) where T : INumber<T>
    {
        int rows = info.Get<int>("rows");
        int columns = info.Get<int>("columns");
        // The product is taken as a long, and the limit ensures that the int product below can't
        // overflow.
        if (rows < 1 || columns < 1 || (long)rows * columns > Array.MaxLength)
            throw new SerializationException($"There is no matrix of {rows}x{columns}.");
        if (info.Get<string?>("data") is not { } text)
            return (rows, columns, new T[rows * columns]);

        // One space parts two numbers; a second one would make an empty item, which counts as a
        // column.
        string[][] items = Array.ConvertAll(text.Split(';'), row => row.Split(' '));
        // The shape is compared before anything is parsed: "1 2;3" fails for 2x2 because its
        // second row has one item.
        if (items.Length != rows || items.Any(row => row.Length != columns))
            throw new SerializationException($"The data doesn't fill a matrix of {rows}x{columns}.");
        return (rows, columns, [.. items.SelectMany(row => row).Select(Parse<T>)]);
    }

    /// <summary>
    /// Accepts a sign, a decimal point and an exponent but no thousands separators, so "1,5" is
    /// refused.
    /// </summary>
    static T Parse<T>(string item) where T : INumber<T> =>
        T.TryParse(item, NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new SerializationException(
                "The value at row {i} and column {j} could not be converted to a double.");
}
