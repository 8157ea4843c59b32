using System.Text;

namespace Host;

/// <summary>A named file as it is: a table, a text file, settings.</summary>
public sealed record TextAsset(string Name, byte[] Bytes)
{
    public string Text => Encoding.UTF8.GetString(Bytes);
}
