namespace Host;

/// <summary>
/// Puts what a branch shows into the order of painting: far things first, equal depths as in the tree.
/// </summary>
sealed class DepthOrder
{
    readonly List<Graphic> found = [];
    ulong[] keys = new ulong[256];
    Graphic[] sorted = new Graphic[256];

    public ReadOnlySpan<Graphic> Of(Node branch)
    {
        found.Clear();
        Collect(branch);
        int count = found.Count;
        if (count > keys.Length)
        {
            Array.Resize(ref keys, count * 2);
            Array.Resize(ref sorted, count * 2);
        }
        for (int i = 0; i < count; i++)
            keys[i] = (ulong)Nearness(found[i].Node.WorldDepth) << 32 | (uint)i;
        Array.Sort(keys, 0, count);
        for (int i = 0; i < count; i++)
            sorted[i] = found[(int)(uint)keys[i]];
        return sorted.AsSpan(0, count);
    }

    void Collect(Node node)
    {
        if (!node.Active || node.IsGone)
            return;
        if (node.Graphic is { Enabled: true } graphic)
            found.Add(graphic);
        foreach (var child in node.Children)
            Collect(child);
    }

    /// <summary>A whole number that is the greater, the smaller the depth is: numbers are sorted faster.</summary>
    static uint Nearness(float depth)
    {
        uint bits = BitConverter.SingleToUInt32Bits(depth + 0f);        // + 0 makes a negative zero positive
        return (bits & 0x80000000) != 0 ? bits : ~bits & 0x7FFFFFFF;
    }
}
