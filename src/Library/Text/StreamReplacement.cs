namespace Orvane_Tools.Text;

/// <summary>
/// Replaces a text in what flows through it. It holds back only what may still become that text, so call
/// <see cref="Flush"/> at the end.
/// </summary>
public class StreamReplacement
{
    /// <summary>What is held back: always the beginning of the mask.</summary>
    readonly List<char> buffer;

    Action<char> output;
    string mask;
    string replacement;

    /// <param name="output">Gets the text, one character at a time.</param>
    /// <param name="mask">What is replaced.</param>
    public StreamReplacement(Action<char> output, string mask, string? replacement)
    {
        this.output = output ?? throw new ArgumentNullException(nameof(output));
        this.mask = Checked(mask);
        this.replacement = replacement ?? "";
        buffer = new(mask.Length);
    }

    public Action<char> Output
    {
        get => output;
        set => output = value ?? throw new ArgumentNullException(paramName: null);
    }

    /// <summary>A new mask looks at what the old one held back.</summary>
    public string Mask
    {
        get => mask;
        set
        {
            mask = Checked(value);
            char[] pending = [.. buffer];
            Reset();
            Write(pending);
        }
    }

    public string? Replacement
    {
        get => replacement;
        set => replacement = value ?? "";
    }

    static string Checked(string mask) => string.IsNullOrEmpty(mask)
        ? throw new ArgumentException("The mask must contain at least one character.")
        : mask;

    public void Write(char c)
    {
        buffer.Add(c);
        while (!IsBufferPartOfMask())
            WriteFirstOfBuffer();
        if (buffer.Count < mask.Length)
            return;
        buffer.Clear();
        foreach (char replacing in replacement)
            output(replacing);
    }

    public void Write(string? text)
    {
        foreach (char c in text ?? "")
            Write(c);
    }

    public void Write(char[]? characters)
    {
        foreach (char c in characters ?? [])
            Write(c);
    }

    /// <summary>Lets go what is held back.</summary>
    public void Flush()
    {
        while (buffer.Count > 0)
            WriteFirstOfBuffer();
    }

    /// <summary>Forgets what is held back.</summary>
    public void Reset() => buffer.Clear();

    bool IsBufferPartOfMask()
    {
        for (int i = 0; i < buffer.Count; i++)
        {
            if (buffer[i] != mask[i])
                return false;
        }
        return true;
    }

    void WriteFirstOfBuffer()
    {
        char first = buffer[0];
        buffer.RemoveAt(0);
        output(first);
    }
}
