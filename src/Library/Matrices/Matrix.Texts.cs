using System.Runtime.Serialization;
using System.Text;

namespace Orvane_Tools.Core;

partial class Matrix<T, TVector, TMatrix>
{
    private protected abstract string Precision { get; }

    /// <summary>A table for people, with the numbers of a column right below each other.</summary>
    public override string ToString()
    {
        string[] texts = Array.ConvertAll(Elements.ToArray(), CommonUtil.NumberString<T>);
        int[] widths = new int[Columns];
        for (int i = 0; i < texts.Length; i++)
            widths[i % Columns] = Math.Max(widths[i % Columns], texts[i].Length);

        var table = new StringBuilder($"MatrixUtil {Rows}x{Columns} ({Precision})");
        for (int i = 0; i < texts.Length; i++)
        {
            table.Append(i % Columns == 0 ? "\n " : "  ");
            table.Append(texts[i].PadLeft(widths[i % Columns]));
        }
        return table.ToString();
    }

    public void GetObjectData(ValueStore info)
    {
        info.Add("rows", Rows);
        info.Add("columns", Columns);
        WriteElements(info);
    }

    /// <summary>Each under its own name, x00 first.</summary>
    private protected virtual void WriteElements(ValueStore info)
    {
        for (int i = 0; i < Elements.Length; i++)
            info.Add($"x{i / Columns}{i % Columns}", Elements[i]);
    }

    private protected void ReadElements(ValueStore info)
    {
        int rows = info.Get<int>("rows");
        int columns = info.Get<int>("columns");
        if (rows != Rows || columns != Columns)
            throw new SerializationException($"A matrix of {rows}x{columns} doesn't fit into one of {Rows}x{Columns}.");
        for (int i = 0; i < Elements.Length; i++)
            Elements[i] = info.Get<T>($"x{i / Columns}{i % Columns}");
    }
}
